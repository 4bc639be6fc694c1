import type { HomeResponse, PlanRecord } from '../../src/core/store/member';
import type { ClaimRecord, Patient } from '../claims/claim.ts';
import type { MakeAccount } from '../spending/accounts.ts';
import type { PlanLimits } from '../spending/limits.ts';

/** A text in both languages. */
export interface Localized {
  en: string;
  es: string;
}

/** Somebody who is covered by a plan. Every area takes its names and ids from here, so they agree. */
export interface Person extends Patient {
  mid: string;
  memberId: string;
  relationship: 'subscriber' | 'spouse' | 'child';
  gender?: 'F' | 'M';
}

export interface SandboxPlan {
  /** Part of every URL of the plan, so it is unique across members. */
  policyId: string;
  record: Omit<PlanRecord, '_links'>;
  /** Overrides for the home document. */
  home?: Partial<Omit<HomeResponse, '_links' | 'otherPlans'>>;
  /** The features that the home document links, in order. */
  features: readonly string[];
  /** The features that the pharmacy home document links. */
  pharmacyFeatures?: readonly string[];
  /** The family's claims as of that date. */
  claims?: (now: Date) => ClaimRecord[];
  /** The family's spending and spending accounts. */
  spending?: {
    family: readonly Person[];
    limits: PlanLimits;
    /** The limits of a second policy under the same plan. */
    secondPolicy?: PlanLimits;
    accounts?: readonly MakeAccount[];
  };
  /** The home document takes 5 seconds, or fails. */
  trouble?: 'slow' | 'failing';
}

/** A person who can sign in. */
export interface SandboxMember extends Person {
  /** Identifies the member on the sign-in page and in tests. */
  id: string;
  /** Everyone who is covered, the subscriber first. */
  family: readonly Person[];
  /** What this member is good for trying out. */
  description: Localized;
  /** The first plan opens at sign-in. */
  plans: readonly [SandboxPlan, ...SandboxPlan[]];
}
