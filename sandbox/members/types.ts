import type { HomeResponse, PlanRecord } from '../../src/core/store/member';
import type { ClaimRecord, Patient } from '../claims/claim.ts';
import type { MakeAccount } from '../spending/accounts.ts';
import type { PlanLimits } from '../spending/limits.ts';

/** A text in the languages of the sign-in page. */
export interface Localized {
  en: string;
  es: string;
}

export interface SandboxPlan {
  /** Stands in every address of the plan, so it is unique over all members. */
  policyId: string;
  record: Omit<PlanRecord, '_links'>;
  /** What differs from an ordinary home document. */
  home?: Partial<Omit<HomeResponse, '_links' | 'otherPlans'>>;
  /** The features that the home document links, in its order. */
  features: readonly string[];
  /** The features that the pharmacy home document links. */
  pharmacyFeatures?: readonly string[];
  /** How many prior authorisations and referrals the family has; none when absent. */
  authorizations?: number;
  /** The claims of the family, as of that day; none when absent. */
  claims?: (now: Date) => ClaimRecord[];
  /** What the family has spent, and the accounts that it pays from; none when absent. */
  spending?: { family: readonly Patient[]; limits: PlanLimits; accounts?: readonly MakeAccount[] };
  /** The home document takes 5 seconds, or fails. */
  trouble?: 'slow' | 'failing';
}

export interface SandboxMember {
  /** Names the member on the sign-in page and in tests. */
  id: string;
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  mid: string;
  /** What makes this member worth signing in as. */
  description: Localized;
  /** The first plan opens at sign-in. */
  plans: readonly [SandboxPlan, ...SandboxPlan[]];
}
