import { isArrayWithLength } from '@core/utils/lists';

import {
  SPENDING_PLAN_CATEGORY,
  type CategoryType,
  type PlanCategory,
  type PolicySpending,
  type SpendingCategory,
  type SpendingDetail,
  type SpendingTier,
} from './types';

export interface CurrentUser {
  memberName: string;
  dateOfBirth: string;
}

/** One of the two figures that the dashboard shows. */
export interface HomescreenSpendingItem extends SpendingDetail {
  planCategory: PlanCategory;
  spendingCategory: CategoryType;
  policyId: string;
}

type Slot = HomescreenSpendingItem | null;
export type HomePair = [Slot, Slot];

const { MEDICAL, DENTAL } = SPENDING_PLAN_CATEGORY;

export const userHasSpending = (policies?: readonly PolicySpending[] | null): boolean =>
  isArrayWithLength(policies) &&
  policies.some(
    ({ medicalTiers, dentalTiers }) => isArrayWithLength(medicalTiers) || isArrayWithLength(dentalTiers),
  );

export const getUserMedicalSpendingPolicy = (policies: readonly PolicySpending[]): PolicySpending | null =>
  policies.find(({ medicalTiers }) => isArrayWithLength(medicalTiers)) ?? null;

export const getUserDentalSpendingPolicies = (policies: readonly PolicySpending[]): PolicySpending[] =>
  policies.filter(({ dentalTiers }) => isArrayWithLength(dentalTiers));

export const getHighestPrioritySpendingCategory = (tier: SpendingTier): SpendingCategory | null =>
  tier.deductible ?? tier.maxBenefit ?? tier.outOfPocket ?? tier.coinsurance ?? null;

/** The signed-in member's record, or the first record if none matches. */
export function getLoggedInUserIndividualSpending(
  details?: readonly SpendingDetail[] | null,
  user?: CurrentUser | null,
): SpendingDetail | null | undefined {
  if (!details || !user) return null;
  // The name from the home document has a trailing space when the last name is missing.
  const memberName = user.memberName.trim().toLowerCase();
  const own = details.find(
    ({ name, dateOfBirth }) => name?.trim().toLowerCase() === memberName && dateOfBirth === user.dateOfBirth,
  );
  return own ?? details[0];
}

export const spendingIsNull = ({
  limit,
  spent,
  remaining,
}: Pick<SpendingDetail, 'limit' | 'spent' | 'remaining'>) =>
  [limit, spent, remaining].some((amount) => amount === null);

const mainTierOf = (tiers?: readonly SpendingTier[] | null): SpendingTier | undefined =>
  tiers?.find(({ order }) => order === 1) ?? tiers?.[0];

interface Figure {
  planCategory: PlanCategory;
  policyId: string;
  category?: SpendingCategory | null;
  /** Used when the category has no type. */
  fallbackType?: CategoryType;
}

function buildSlot(
  user: CurrentUser | null | undefined,
  { planCategory, policyId, category, fallbackType }: Figure,
): Slot {
  const spendingCategory = category?.type || fallbackType;
  const detail =
    category?.familyDetail ?? getLoggedInUserIndividualSpending(category?.individualDetail, user);
  if (!spendingCategory || !detail || spendingIsNull(detail)) return null;
  return { planCategory, spendingCategory, policyId, ...detail };
}

/** The highest-priority category of each plan. If either plan has none, both are hidden. */
export function getUserMedicalAndDentalSpendingOverview(
  medicalPolicy: PolicySpending,
  dentalPolicies: readonly PolicySpending[],
  user?: CurrentUser | null,
): HomePair {
  const dentalPolicy =
    dentalPolicies.length === 1
      ? dentalPolicies[0]
      : dentalPolicies.find(({ policyId }) => policyId === medicalPolicy.policyId);
  const medicalTier = mainTierOf(medicalPolicy.medicalTiers);
  const dentalTier = mainTierOf(dentalPolicy?.dentalTiers);
  const medical = medicalTier && getHighestPrioritySpendingCategory(medicalTier);
  const dental = dentalTier && getHighestPrioritySpendingCategory(dentalTier);
  if (!dentalPolicy || !medical || !dental) return [null, null];
  return [
    buildSlot(user, { planCategory: MEDICAL, policyId: medicalPolicy.policyId, category: medical }),
    buildSlot(user, { planCategory: DENTAL, policyId: dentalPolicy.policyId, category: dental }),
  ];
}

export function getUserMedicalSpendingOverview(
  { policyId, medicalTiers }: PolicySpending,
  user?: CurrentUser | null,
): HomePair {
  const tier = mainTierOf(medicalTiers);
  const base = { planCategory: MEDICAL, policyId };
  return [
    buildSlot(user, { ...base, category: tier?.deductible, fallbackType: 'DEDUCTIBLE' }),
    buildSlot(user, { ...base, category: tier?.outOfPocket, fallbackType: 'OUT_OF_POCKET' }),
  ];
}

export function getUserDentalSpendingOverview(
  [policy]: readonly PolicySpending[],
  user?: CurrentUser | null,
): HomePair {
  const tier = mainTierOf(policy?.dentalTiers);
  const base = { planCategory: DENTAL, policyId: policy?.policyId };
  return [
    buildSlot(user, { ...base, category: tier?.deductible, fallbackType: 'DEDUCTIBLE' }),
    buildSlot(user, { ...base, category: tier?.maxBenefit, fallbackType: 'MAX_BENEFIT' }),
  ];
}

/** The dashboard's two figures; a null slot isn't rendered. */
export function getUserSpendingForHomescreen(
  policies: readonly PolicySpending[],
  user?: CurrentUser | null,
): HomePair {
  const medical = getUserMedicalSpendingPolicy(policies);
  const dental = getUserDentalSpendingPolicies(policies);
  if (medical && dental.length > 0) return getUserMedicalAndDentalSpendingOverview(medical, dental, user);
  return medical
    ? getUserMedicalSpendingOverview(medical, user)
    : getUserDentalSpendingOverview(dental, user);
}
