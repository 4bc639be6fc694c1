import { COVERAGE_TYPE, type CoverageType } from '@core/plan/coverageType';
import { isArrayWithLength } from '@core/utils/lists';

import {
  SPENDING_CATEGORY,
  type CategoryKey,
  type PolicySpending,
  type SpendingCategory,
  type SpendingDetail,
  type SpendingTier,
} from './types';

/** What one member has spent in one tier, as the coverage detail shows it. */
export interface UICoverageSpendingCard {
  /** The tier's name. */
  title: string;
  tiers: { limit: number; remaining: number; spendingCategoryKey: CategoryKey; spent: number }[];
}

export const spendingCategoryKeyList: readonly CategoryKey[] = [
  'deductible',
  'outOfPocket',
  'maxBenefit',
  'coinsurance',
];

export const sortSpendingCategoryTiers = (tiers?: readonly SpendingTier[] | null): SpendingTier[] =>
  [...(tiers ?? [])].sort((first, second) => first.order - second.order);

export const getSpendingCategoriesFromSpendingTier = (
  tier?: SpendingTier | null,
  { spendingCategoryKeys = spendingCategoryKeyList } = {},
) =>
  spendingCategoryKeys
    .map((key) => tier?.[key])
    .filter((category): category is SpendingCategory & Pick<Required<SpendingCategory>, 'type'> =>
      Boolean(category?.type),
    );

export function getTierCollectionForCoverageTypeFromPolicySpending(
  policy?: PolicySpending | null,
  coverageType?: CoverageType,
): readonly SpendingTier[] {
  if (coverageType === COVERAGE_TYPE.MEDICAL) return policy?.medicalTiers ?? [];
  return coverageType === COVERAGE_TYPE.DENTAL ? (policy?.dentalTiers ?? []) : [];
}

export const getAllIndividualSpendingDetailsFromCategory = ({
  individualDetail,
}: SpendingCategory): readonly SpendingDetail[] =>
  isArrayWithLength(individualDetail) ? individualDetail : [];

export const findIndividualMemberSpendingDetailsInCategory = (category: SpendingCategory, memberId: string) =>
  getAllIndividualSpendingDetailsFromCategory(category).find((detail) => detail.memberId === memberId) ??
  null;

/** One card per tier in which the member has individual spending; family spending is ignored. */
export const getUISpendingCardsForIndividualMemberFromTierCollection = (
  tiers: readonly SpendingTier[],
  memberId: string,
  { tierCategoryKeys = spendingCategoryKeyList } = {},
): UICoverageSpendingCard[] =>
  sortSpendingCategoryTiers(tiers)
    .map((tier) => ({
      title: tier.name,
      tiers: getSpendingCategoriesFromSpendingTier(tier, { spendingCategoryKeys: tierCategoryKeys }).flatMap(
        (category) => {
          const detail = findIndividualMemberSpendingDetailsInCategory(category, memberId);
          if (!detail) return [];
          const { limit, remaining, spent } = detail;
          return {
            limit: limit ?? 0,
            remaining: remaining ?? 0,
            spendingCategoryKey: SPENDING_CATEGORY[category.type],
            spent: spent ?? 0,
          };
        },
      ),
    }))
    .filter((card) => card.tiers.length > 0);

/** The member's deductible, out-of-pocket maximum and coinsurance. */
export const getIndividualMySpendingUICardsFromPolicySpending = (
  policy?: PolicySpending | null,
  coverageType?: CoverageType,
  memberId?: string,
): UICoverageSpendingCard[] =>
  memberId
    ? getUISpendingCardsForIndividualMemberFromTierCollection(
        getTierCollectionForCoverageTypeFromPolicySpending(policy, coverageType),
        memberId,
        { tierCategoryKeys: spendingCategoryKeyList.filter((key) => key !== 'maxBenefit') },
      )
    : [];

/** What a dental plan pays for the member in a year. */
export const getIndividualDentalMaxBenefitUICardsFromPolicySpending = (
  policy?: PolicySpending | null,
  coverageType?: CoverageType,
  memberId?: string,
): UICoverageSpendingCard[] =>
  memberId && coverageType === COVERAGE_TYPE.DENTAL
    ? getUISpendingCardsForIndividualMemberFromTierCollection(policy?.dentalTiers ?? [], memberId, {
        tierCategoryKeys: ['maxBenefit'],
      })
    : [];
