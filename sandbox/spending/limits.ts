/*
 * Works out how much of a policy's deductibles, out-of-pocket limits and maximum benefits a family
 * has used. Claims are first sorted into the network tiers of their benefit. Within a tier, each
 * limit then picks the relevant part of the claims' costs, adds it up per person, caps it, and
 * sums the capped amounts for the family. Nothing is stored, so the result follows directly from
 * the claims passed in.
 */
import type {
  CategoryType,
  PolicySpending,
  SpendingCategory,
  SpendingTier,
} from '../../src/features/plan/spending/types';
import type { ClaimRecord } from '../claims/claim.ts';
import { costsOf, totalOf, type Costs } from '../claims/costs.ts';
import { fullName, roundToCents } from '../format.ts';
import type { Person } from '../members/types.ts';

/** Annual individual and family limits, in dollars. */
export type Limits = readonly [individual: number, family?: number];

/**
 * A limit left out here becomes null in the result, unlike a limit of 0, which still yields a
 * category with nothing remaining.
 */
export interface TierLimits {
  deductible?: Limits;
  outOfPocket?: Limits;
  maxBenefit?: Limits;
}

/**
 * Keys are the tier names shown in the result, and their order matters: the first tier takes the
 * claims that aren't out of network.
 */
export interface PlanLimits {
  medical?: Record<string, TierLimits>;
  dental?: Record<string, TierLimits>;
}

/**
 * Shared by several plans below, so changing it in place would affect them all.
 */
const preferredProviders: PlanLimits['medical'] = {
  'In-Network': { deductible: [1500, 3000], outOfPocket: [5000, 10_000] },
  'Out-of-Network': { deductible: [3000, 6000], outOfPocket: [10_000, 20_000] },
};

const dentists: PlanLimits['dental'] = {
  'In-Network': { deductible: [50, 150], maxBenefit: [2000] },
  'Out-of-Network': { deductible: [100, 300], maxBenefit: [1000] },
};

export const medicalLimits: PlanLimits = { medical: preferredProviders };
export const dentalLimits: PlanLimits = { dental: dentists };
export const medicalAndDentalLimits: PlanLimits = { medical: preferredProviders, dental: dentists };
/** A single network with no deductible. */
export const networkOnlyLimits: PlanLimits = { medical: { HMO: { outOfPocket: [3000] } } };
/** Medicare pays first, so the limits are low. */
export const supplementLimits: PlanLimits = {
  medical: { 'In-Network': { deductible: [257], outOfPocket: [1200] } },
};
/** Three networks, the first with a deductible of 0. */
export const tieredLimits: PlanLimits = {
  medical: {
    'Preferred Network': { deductible: [0, 0], outOfPocket: [2500, 5000] },
    ...preferredProviders,
  },
  dental: dentists,
};

export const secondPolicyId = (policyId: string) => `${policyId}-2`;

/** What a service adds to the totals. A denied one adds nothing. */
const countedCosts: Partial<Record<CategoryType, (costs: Costs) => number>> = {
  DEDUCTIBLE: ({ deductible }) => deductible,
  // The deductible is part of this sum, so one payment can use up both limits.
  OUT_OF_POCKET: ({ deductible, copay, coinsurance }) => deductible + copay + coinsurance,
  MAX_BENEFIT: ({ plan }) => plan,
};

/**
 * Patients are matched by object identity, so the family must hold the same person objects as the
 * claims; an equal copy would show no spending. Claims without costs add nothing.
 */
const spentBy = (person: Person, type: CategoryType, claims: readonly ClaimRecord[]) =>
  totalOf(
    claims
      .filter(({ patient }) => patient === person)
      .flatMap((claim) => costsOf(claim) ?? [])
      .map((costs) => countedCosts[type]?.(costs) ?? 0),
  );

/**
 * Spending stops at the limit, so the remainder can't go negative: 1800 against 1500 gives 1500
 * spent and 0 remaining.
 */
const amounts = (limit: number, total: number) => {
  const spent = Math.min(total, limit);
  return { limit, spent, remaining: roundToCents(limit - spent) };
};

const category = (
  type: CategoryType,
  family: readonly Person[],
  claims: readonly ClaimRecord[],
  limits?: Limits,
): SpendingCategory | null => {
  if (!limits) return null;
  const [limit, familyLimit] = limits;
  const individualDetail = family.map((person) => ({
    type: 'INDIVIDUAL' as const,
    memberId: person.memberId,
    name: fullName(person),
    dateOfBirth: person.dateOfBirth,
    ...amounts(limit, spentBy(person, type, claims)),
  }));
  // Sums the capped amounts, so no one adds more than the individual limit to the family's. With
  // dental limits of 50 and 150, deductibles of 80 and 30 count as 50 + 30 = 80, which leaves 70.
  const spent = totalOf(individualDetail.map((detail) => detail.spent));
  const familyFields = { type: 'FAMILY' as const, memberId: null, name: null, dateOfBirth: null };
  // A person alone on the policy gets no family detail, even if the plan has a family limit.
  const hasFamilyLimit = familyLimit !== undefined && family.length > 1;
  return {
    type,
    individualDetail,
    familyDetail: hasFamilyLimit ? { ...familyFields, ...amounts(familyLimit, spent) } : null,
  };
};

/** Providers of the network belong to the main tier, which comes first. */
const tiers = (
  family: readonly Person[],
  limits: PlanLimits,
  kind: keyof PlanLimits,
  claims: readonly ClaimRecord[],
): SpendingTier[] =>
  Object.entries(limits[kind] ?? {}).map(([name, { deductible, outOfPocket, maxBenefit }], index) => {
    // Out-of-network claims count only in the tier with exactly this name, so a plan without one
    // counts them nowhere. In the plan with three networks, the other claims all go to 'Preferred
    // Network', and 'In-Network' stays at zero.
    const counted = claims.filter(
      ({ category: benefit, isOutOfNetwork }) =>
        benefit === kind && (isOutOfNetwork ? name === 'Out-of-Network' : index === 0),
    );
    return {
      name,
      order: index + 1,
      deductible: category('DEDUCTIBLE', family, counted, deductible),
      outOfPocket: category('OUT_OF_POCKET', family, counted, outOfPocket),
      maxBenefit: category('MAX_BENEFIT', family, counted, maxBenefit),
      coinsurance: null,
    };
  });

/** What the claims of a family have used of the limits of its policy. */
export const policySpending = (
  policyId: string,
  family: readonly Person[],
  limits: PlanLimits,
  claims: readonly ClaimRecord[],
): PolicySpending => ({
  policyId,
  medicalTiers: tiers(family, limits, 'medical', claims),
  dentalTiers: tiers(family, limits, 'dental', claims),
});
