import { spendingCategoryKeyList } from './coverageCards';
import {
  getLoggedInUserIndividualSpending,
  getUserMedicalSpendingPolicy,
  type CurrentUser,
} from './homeFigures';
import {
  SPENDING_PLAN_CATEGORY,
  type CategoryType,
  type PlanCategory,
  type PolicySpending,
  type SpendingCategory,
  type SpendingDetail,
  type SpendingTier,
} from './types';

/** One card of the spending summary. */
export interface SpendingSummaryRow {
  policyId: string;
  /** The tier's name. */
  tier: string;
  type?: CategoryType;
  details?: SpendingDetail | null;
}

type PolicyTier = SpendingTier & Pick<PolicySpending, 'policyId'>;
type TierCategory = SpendingCategory & Pick<SpendingSummaryRow, 'policyId' | 'tier'>;

/** Cards per plan type: the main tier's categories, from the first medical or every dental policy. */
export function summarizeSpending(
  policies: readonly PolicySpending[],
  planCategory: PlanCategory,
  user: CurrentUser,
) {
  const isMedical = planCategory === SPENDING_PLAN_CATEGORY.MEDICAL;

  const findFirstMedicalPolicy = () => getUserMedicalSpendingPolicy(policies) ?? undefined;

  const findFirstTier = ({ policyId, medicalTiers, dentalTiers }: PolicySpending): PolicyTier | null => {
    const [first, ...others] = (isMedical ? medicalTiers : dentalTiers) ?? [];
    if (!first) return null;
    return { ...others.reduce((main, tier) => (tier.order < main.order ? tier : main), first), policyId };
  };

  const findTierCategories = (tier: PolicyTier): TierCategory[] =>
    spendingCategoryKeyList.flatMap((key) => {
      const category = tier[key];
      return category ? [{ tier: tier.name, policyId: tier.policyId, ...category }] : [];
    });

  const detailIn = ({ familyDetail, individualDetail }: SpendingCategory) => {
    if (!familyDetail) return getLoggedInUserIndividualSpending(individualDetail, user);
    return individualDetail?.length === 1 ? individualDetail[0] : familyDetail;
  };

  const processTierCategory = (category: TierCategory): SpendingSummaryRow => ({
    policyId: category.policyId,
    tier: category.tier,
    type: category.type,
    details: detailIn(category),
  });

  /** Undefined without policies; an empty list when no policy has a matching tier. */
  const processSpendingData = (): SpendingSummaryRow[] | undefined => {
    if (!isMedical && policies.length === 0) return undefined;
    const considered = isMedical ? [findFirstMedicalPolicy()] : policies;
    return considered
      .map((policy) => policy && findFirstTier(policy))
      .flatMap((tier) => (tier ? findTierCategories(tier) : []))
      .map(processTierCategory);
  };

  return {
    findFirstMedicalPolicy,
    findFirstTier,
    findTierCategories,
    processTierCategory,
    processSpendingData,
  };
}
