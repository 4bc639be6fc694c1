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

type Place = HomescreenSpendingItem | null;
export type HomePair = [Place, Place];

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

/** The signed-in member's own record, or the first one when none is found to be theirs. */
export function getLoggedInUserIndividualSpending(
  details?: readonly SpendingDetail[] | null,
  user?: CurrentUser | null,
): SpendingDetail | null | undefined {
  if (!details || !user) return null;
  // The home document leaves a blank where it has no last name.
  const memberName = user.memberName.trim();
  const own = details.find(
    ({ name, dateOfBirth }) => name?.trim() === memberName && dateOfBirth === user.dateOfBirth,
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
  /** Of a category that doesn't tell its type. */
  fallbackType?: CategoryType;
}

function placeFor(
  user: CurrentUser | null | undefined,
  { planCategory, policyId, category, fallbackType }: Figure,
): Place {
  const spendingCategory = category?.type || fallbackType;
  const detail =
    category?.familyDetail ?? getLoggedInUserIndividualSpending(category?.individualDetail, user);
  if (!spendingCategory || !detail || spendingIsNull(detail)) return null;
  return { planCategory, spendingCategory, policyId, ...detail };
}

/** The most telling category of either plan. A side without any hides the other one too. */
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
    placeFor(user, { planCategory: MEDICAL, policyId: medicalPolicy.policyId, category: medical }),
    placeFor(user, { planCategory: DENTAL, policyId: dentalPolicy.policyId, category: dental }),
  ];
}

export function getUserMedicalSpendingOverview(
  { policyId, medicalTiers }: PolicySpending,
  user?: CurrentUser | null,
): HomePair {
  const tier = mainTierOf(medicalTiers);
  const of = { planCategory: MEDICAL, policyId };
  return [
    placeFor(user, { ...of, category: tier?.deductible, fallbackType: 'DEDUCTIBLE' }),
    placeFor(user, { ...of, category: tier?.outOfPocket, fallbackType: 'OUT_OF_POCKET' }),
  ];
}

export function getUserDentalSpendingOverview(
  [policy]: readonly PolicySpending[],
  user?: CurrentUser | null,
): HomePair {
  const tier = mainTierOf(policy?.dentalTiers);
  const of = { planCategory: DENTAL, policyId: policy?.policyId };
  return [
    placeFor(user, { ...of, category: tier?.deductible, fallbackType: 'DEDUCTIBLE' }),
    placeFor(user, { ...of, category: tier?.maxBenefit, fallbackType: 'MAX_BENEFIT' }),
  ];
}

/** The two figures of the dashboard; a place without a figure isn't shown. */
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
