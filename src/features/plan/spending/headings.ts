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

/** E.g. "Medical Deductible"; empty when the plan type has no label for the category. */
export function generateSpendingSummaryHeading(planCategory: PlanCategory, type: CategoryType): string {
  const name = wordingFor(headings, planCategory, type);
  return name ? text(name) : '';
}

/** E.g. "Family Medical Deductible"; the word order is reversed in Spanish. */
export function generateHomescreenSpendingHeading(
  detailType: SpendingDetail['type'],
  planCategory: PlanCategory,
  type: CategoryType,
): string {
  const ownerLabel =
    detailType === SPENDING_CATEGORY_TYPE.FAMILY
      ? i18n.t('screens.home.spending.family')
      : i18n.t('screens.home.spending.individual');
  const heading = generateSpendingSummaryHeading(planCategory, type);
  return formatLanguage(i18n.language) === 'en' ? `${ownerLabel} ${heading}` : `${heading} ${ownerLabel}`;
}

/** Translates the common network names; others are shown as the plan names them. */
export function generateSpendingTier(tierName?: string | null): string {
  if (!tierName) return '';
  const name = networks[tierName.toLowerCase().replace(/[- ]/g, '')];
  return name ? text(name) : tierName;
}

/** Label of the details link: a family figure links to individuals, an individual one to all members. */
export function generateLinkLabel(
  detail: SpendingDetail | null | undefined,
  planCategory: PlanCategory,
  type: CategoryType,
): string {
  const links = detail?.type === SPENDING_CATEGORY_TYPE.FAMILY ? linksToIndividuals : linksToAll;
  return text(wordingFor(links, planCategory, type) ?? 'viewDetails');
}
