import { isRecord, numberOf, recordsOf, textOf, textOrEmpty, withTexts } from '@core/api/normalize';

import { spendingCategoryKeyList } from './coverageCards';
import {
  SPENDING_CATEGORY,
  type PolicySpending,
  type SpendingAccount,
  type SpendingCategory,
  type SpendingDetail,
  type SpendingTier,
} from './types';

/** The screens treat a null amount differently from an absent one, so anything unreadable becomes null. */
function withAmounts<Item extends object>(record: Item, ...fields: (keyof Item)[]): Item {
  const sent = fields.filter((field) => record[field] !== undefined);
  return { ...record, ...Object.fromEntries(sent.map((field) => [field, numberOf(record[field]) ?? null])) };
}

/** The field that holds a record decides whose amounts these are, not the type that the server names. */
const normalizeDetail = (detail: SpendingDetail, type: SpendingDetail['type']): SpendingDetail => ({
  ...withAmounts(detail, 'limit', 'spent', 'remaining'),
  type,
  memberId: textOf(detail.memberId) ?? null,
  name: textOf(detail.name) ?? null,
  dateOfBirth: textOf(detail.dateOfBirth) ?? null,
});

function normalizeCategory(category: SpendingCategory): SpendingCategory {
  const { type, familyDetail, individualDetail } = withTexts(category, 'type');
  return {
    type: type && type in SPENDING_CATEGORY ? type : undefined,
    familyDetail: isRecord(familyDetail) ? normalizeDetail(familyDetail, 'FAMILY') : null,
    individualDetail: recordsOf(individualDetail).map((detail) => normalizeDetail(detail, 'INDIVIDUAL')),
  };
}

const lastOrder = Number.MAX_SAFE_INTEGER;

function normalizeTier(sent: SpendingTier): SpendingTier {
  const tier: SpendingTier = { name: textOrEmpty(sent.name), order: numberOf(sent.order) ?? lastOrder };
  for (const key of spendingCategoryKeyList) {
    const category = sent[key];
    tier[key] = isRecord(category) ? normalizeCategory(category) : null;
  }
  return tier;
}

/** Tiers without an order come last, so that none of them passes for the main tier. */
const normalizeTiers = (sent: SpendingTier[]): SpendingTier[] => {
  const tiers = recordsOf(sent).map(normalizeTier);
  const isOrdered = ({ order }: SpendingTier) => order !== lastOrder;
  return [...tiers.filter(isOrdered), ...tiers.filter((tier) => !isOrdered(tier))];
};

export const normalizePolicies = (policies?: PolicySpending[] | null): PolicySpending[] =>
  recordsOf(policies).map(({ policyId, medicalTiers, dentalTiers }) => ({
    policyId: textOrEmpty(policyId),
    medicalTiers: medicalTiers && normalizeTiers(medicalTiers),
    dentalTiers: dentalTiers && normalizeTiers(dentalTiers),
  }));

const normalizeAccount = ({ accountCode, summaries, transactions }: SpendingAccount): SpendingAccount => ({
  accountCode: textOrEmpty(accountCode),
  summaries: recordsOf(summaries).map((summary) => ({
    ...withAmounts(
      withTexts(summary, 'accountNumber', 'accountStatus'),
      'availableBalance',
      'currentBalance',
      'interestRate',
      'yearToDateInterest',
      'yearlyMaximum',
      'yearlyContribution',
      'rolloverAmount',
    ),
    ...('fundingFrequency' in summary && { fundingFrequency: textOrEmpty(summary.fundingFrequency) }),
  })),
  transactions: recordsOf(transactions).map((transaction) => ({
    ...withTexts(transaction, 'description', 'date', 'activityDate', 'type'),
    amount: numberOf(transaction.amount) ?? 0,
  })),
});

/** Drops accounts without a code, which can't be labeled or opened. */
export const normalizeAccounts = (accounts?: SpendingAccount[] | null): SpendingAccount[] =>
  recordsOf(accounts)
    .map(normalizeAccount)
    .filter(({ accountCode }) => accountCode);
