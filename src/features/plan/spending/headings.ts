import { formatLanguage, i18n } from '@resources/i18n';
import type { spendingTexts } from '@resources/translations/screens/spending';

import {
  SPENDING_CATEGORY_TYPE,
  SPENDING_PLAN_CATEGORY,
  type CategoryType,
  type PlanCategory,
  type SpendingDetail,
} from './types';

type TextName = keyof typeof spendingTexts.spendingSummary;
type Wording = Partial<Record<CategoryType, TextName>>;
type WordingByPlan = Record<'medical' | 'dental', Wording>;

const headings: WordingByPlan = {
  medical: {
    DEDUCTIBLE: 'medicalDeductible',
    OUT_OF_POCKET: 'medicalOutOfPocket',
    COINSURANCE: 'medicalCoinsurance',
  },
  dental: {
    DEDUCTIBLE: 'dentalDeductible',
    OUT_OF_POCKET: 'dentalOutOfPocket',
    COINSURANCE: 'dentalCoinsurance',
    MAX_BENEFIT: 'dentalAnnualLimit',
  },
};

const linksToIndividuals: WordingByPlan = {
  medical: {
    DEDUCTIBLE: 'individualMedicalDeductible',
    OUT_OF_POCKET: 'individualMedicalOutOfPocket',
    COINSURANCE: 'individualMedicalCoinsurance',
  },
  dental: {
    DEDUCTIBLE: 'individualDentalDeductible',
    OUT_OF_POCKET: 'individualDentalOutOfPocket',
    COINSURANCE: 'individualDentalCoinsurance',
    MAX_BENEFIT: 'individualDentalAnnualLimit',
  },
};

const linksToAll: WordingByPlan = {
  medical: {
    DEDUCTIBLE: 'allMedicalDeductible',
    OUT_OF_POCKET: 'allMedicalOutOfPocket',
    COINSURANCE: 'allMedicalCoinsurance',
  },
  dental: {
    DEDUCTIBLE: 'allDentalDeductible',
    OUT_OF_POCKET: 'allDentalOutOfPocket',
    COINSURANCE: 'allDentalCoinsurance',
    MAX_BENEFIT: 'allDentalAnnualLimits',
  },
};

const networks: Record<string, TextName | undefined> = {
  innetwork: 'inNetwork',
  outofnetwork: 'outOfNetwork',
  preferrednetwork: 'preferredNetwork',
};

const text = (name: TextName): string => i18n.t(`screens.spendingSummary.${name}`);

const wordingFor = (wording: WordingByPlan, plan: PlanCategory, category: CategoryType) =>
  wording[plan === SPENDING_PLAN_CATEGORY.MEDICAL ? 'medical' : 'dental'][category];

/** "Medical Deductible"; empty for what the plan has no name for. */
export function generateSpendingSummaryHeading(planCategory: PlanCategory, type: CategoryType): string {
  const name = wordingFor(headings, planCategory, type);
  return name ? text(name) : '';
}

/** "Family Medical Deductible", in Spanish the other way round. */
export function generateHomescreenSpendingHeading(
  detailType: SpendingDetail['type'],
  planCategory: PlanCategory,
  type: CategoryType,
): string {
  const whose =
    detailType === SPENDING_CATEGORY_TYPE.FAMILY
      ? i18n.t('screens.home.spending.family')
      : i18n.t('screens.home.spending.individual');
  const heading = generateSpendingSummaryHeading(planCategory, type);
  return formatLanguage(i18n.language) === 'en' ? `${whose} ${heading}` : `${heading} ${whose}`;
}

/** The common networks in the member's language, all others as the plan calls them. */
export function generateSpendingTier(tierName?: string | null): string {
  if (!tierName) return '';
  const name = networks[tierName.toLowerCase().replace(/[- ]/g, '')];
  return name ? text(name) : tierName;
}

/** Where the details of a figure lead: from the family's to its members', from a member's to everybody's. */
export function generateLinkLabel(
  detail: SpendingDetail | null | undefined,
  planCategory: PlanCategory,
  type: CategoryType,
): string {
  const links = detail?.type === SPENDING_CATEGORY_TYPE.FAMILY ? linksToIndividuals : linksToAll;
  return text(wordingFor(links, planCategory, type) ?? 'viewDetails');
}
