import type {
  CategoryType,
  PolicySpending,
  SpendingCategory,
  SpendingTier,
} from '../../src/features/plan/spending/types';
import type { Patient } from '../claims/claim.ts';

/** Annual individual and family limits, in dollars. */
type Limits = readonly [individual: number, family?: number];

interface TierLimits {
  deductible?: Limits;
  outOfPocket?: Limits;
  maxBenefit?: Limits;
}

export interface PlanLimits {
  medical?: Record<string, TierLimits>;
  dental?: Record<string, TierLimits>;
}

const preferredProviders: PlanLimits['medical'] = {
  'In-Network': { deductible: [1500, 3000], outOfPocket: [5000, 10_000] },
  'Out-of-Network': { deductible: [3000, 6000], outOfPocket: [10_000, 20_000] },
};

const dentists: PlanLimits['dental'] = {
  'In-Network': { deductible: [50, 150], maxBenefit: [2000] },
  'Out-of-Network': { deductible: [100, 300], maxBenefit: [1000] },
};

export const medicalLimits: PlanLimits = { medical: preferredProviders };
export const medicalAndDentalLimits: PlanLimits = { medical: preferredProviders, dental: dentists };
/** A single network with no deductible. */
export const networkOnlyLimits: PlanLimits = { medical: { HMO: { outOfPocket: [3000] } } };

/** Fraction of the limit each member has spent, assigned round-robin. */
const shares = [0.35, 0.125, 1, 0];

const amounts = (limit: number, spent: number) => ({ limit, spent, remaining: limit - spent });

const category = (
  type: CategoryType,
  family: readonly Patient[],
  limits?: Limits,
): SpendingCategory | null => {
  if (!limits) return null;
  const [limit, familyLimit] = limits;
  const individualDetail = family.map(({ firstName, lastName, dateOfBirth }, index) => ({
    type: 'INDIVIDUAL' as const,
    memberId: `84220010${index + 1}`,
    name: `${firstName} ${lastName}`,
    dateOfBirth,
    ...amounts(limit, limit * shares[index % shares.length]),
  }));
  const spent = individualDetail.reduce((sum, detail) => sum + detail.spent, 0);
  const familyFields = { type: 'FAMILY' as const, memberId: null, name: null, dateOfBirth: null };
  return {
    type,
    individualDetail,
    familyDetail: familyLimit
      ? { ...familyFields, ...amounts(familyLimit, Math.min(spent, familyLimit)) }
      : null,
  };
};

const tiers = (family: readonly Patient[], limits: Record<string, TierLimits> = {}): SpendingTier[] =>
  Object.entries(limits).map(([name, { deductible, outOfPocket, maxBenefit }], index) => ({
    name,
    order: index + 1,
    deductible: category('DEDUCTIBLE', family, deductible),
    outOfPocket: category('OUT_OF_POCKET', family, outOfPocket),
    maxBenefit: category('MAX_BENEFIT', family, maxBenefit),
    coinsurance: null,
  }));

/** What a family has spent against the limits of its policy. */
export const policySpending = (
  policyId: string,
  family: readonly Patient[],
  { medical, dental }: PlanLimits,
): PolicySpending => ({
  policyId,
  medicalTiers: tiers(family, medical),
  dentalTiers: tiers(family, dental),
});
