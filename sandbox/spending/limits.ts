import type {
  CategoryType,
  PolicySpending,
  SpendingCategory,
  SpendingTier,
} from '../../src/features/plan/spending/types';
import type { Person } from '../members/types.ts';

/** Annual individual and family limits, in dollars. */
type Limits = readonly [individual: number, family?: number];

export interface TierLimits {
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
export const dentalLimits: PlanLimits = { dental: dentists };
export const medicalAndDentalLimits: PlanLimits = { medical: preferredProviders, dental: dentists };
/** A single network with no deductible. */
export const networkOnlyLimits: PlanLimits = { medical: { HMO: { outOfPocket: [3000] } } };
/** Three networks, the first with a deductible of 0. */
export const tieredLimits: PlanLimits = {
  medical: {
    'Preferred Network': { deductible: [0, 0], outOfPocket: [2500, 5000] },
    ...preferredProviders,
  },
  dental: dentists,
};

export const secondPolicyId = (policyId: string) => `${policyId}-2`;

/** What each member of a family has spent this year, assigned round-robin and capped at the limit. */
type Spent = Partial<Record<CategoryType, readonly number[]>>;

const spentInMainTier: Record<keyof PlanLimits, Spent> = {
  medical: {
    DEDUCTIBLE: [612.5, 187.5, 840, 0, 135.25],
    OUT_OF_POCKET: [897.5, 262.5, 1315, 45, 210.25],
  },
  dental: { DEDUCTIBLE: [25, 0, 0, 0, 35], MAX_BENEFIT: [412, 186, 640, 95, 230] },
};

const spentInOtherTiers: Spent = { DEDUCTIBLE: [0, 90, 0, 0, 0], OUT_OF_POCKET: [0, 90, 0, 0, 0] };

const amounts = (limit: number, total: number) => {
  const spent = Math.min(total, limit);
  return { limit, spent, remaining: limit - spent };
};

const category = (
  type: CategoryType,
  family: readonly Person[],
  { [type]: totals = [0] }: Spent,
  limits?: Limits,
): SpendingCategory | null => {
  if (!limits) return null;
  const [limit, familyLimit] = limits;
  const individualDetail = family.map(({ memberId, firstName, lastName, dateOfBirth }, index) => ({
    type: 'INDIVIDUAL' as const,
    memberId,
    name: `${firstName} ${lastName}`,
    dateOfBirth,
    ...amounts(limit, totals[index % totals.length]),
  }));
  const spent = individualDetail.reduce((sum, detail) => sum + detail.spent, 0);
  const familyFields = { type: 'FAMILY' as const, memberId: null, name: null, dateOfBirth: null };
  const hasFamilyLimit = familyLimit !== undefined && family.length > 1;
  return {
    type,
    individualDetail,
    familyDetail: hasFamilyLimit ? { ...familyFields, ...amounts(familyLimit, spent) } : null,
  };
};

const tiers = (family: readonly Person[], limits: PlanLimits, kind: keyof PlanLimits): SpendingTier[] =>
  Object.entries(limits[kind] ?? {}).map(([name, { deductible, outOfPocket, maxBenefit }], index) => {
    const spent = index === 0 ? spentInMainTier[kind] : spentInOtherTiers;
    return {
      name,
      order: index + 1,
      deductible: category('DEDUCTIBLE', family, spent, deductible),
      outOfPocket: category('OUT_OF_POCKET', family, spent, outOfPocket),
      maxBenefit: category('MAX_BENEFIT', family, spent, maxBenefit),
      coinsurance: null,
    };
  });

/** What a family has spent against the limits of its policy. */
export const policySpending = (
  policyId: string,
  family: readonly Person[],
  limits: PlanLimits,
): PolicySpending => ({
  policyId,
  medicalTiers: tiers(family, limits, 'medical'),
  dentalTiers: tiers(family, limits, 'dental'),
});
