/** Maps the server's category type to the tier field that holds the category. */
export const SPENDING_CATEGORY = {
  COINSURANCE: 'coinsurance',
  DEDUCTIBLE: 'deductible',
  MAX_BENEFIT: 'maxBenefit',
  OUT_OF_POCKET: 'outOfPocket',
} as const;

export const SPENDING_CATEGORY_TYPE = { INDIVIDUAL: 'INDIVIDUAL', FAMILY: 'FAMILY' } as const;

/** Not to be confused with the coverage types "medical" and "dental". */
export const SPENDING_PLAN_CATEGORY = { MEDICAL: 'Medical', DENTAL: 'Dental' } as const;

export const SPENDING_ACCOUNT_CODES = { FSA: 'FSA', HCA: 'HCA', HSA: 'HSA', HRA: 'HRA' } as const;

export const SPENDING_TRANSACTION_TYPE = { DEBIT: 'DEBIT', CREDIT: 'CREDIT' } as const;

export type CategoryType = keyof typeof SPENDING_CATEGORY;
export type CategoryKey = (typeof SPENDING_CATEGORY)[CategoryType];
export type PlanCategory = (typeof SPENDING_PLAN_CATEGORY)[keyof typeof SPENDING_PLAN_CATEGORY];

/** What was spent in a category in a year, by the family or by one of its members. */
export interface SpendingDetail {
  type: keyof typeof SPENDING_CATEGORY_TYPE;
  memberId: string | null;
  name: string | null;
  dateOfBirth: string | null;
  limit?: number | null;
  spent?: number | null;
  /** Calculated by the server. */
  remaining?: number | null;
}

export interface SpendingCategory {
  type?: CategoryType;
  familyDetail?: SpendingDetail | null;
  individualDetail?: SpendingDetail[] | null;
}

/** The limits of one provider network, such as "In-Network" or "PPO". */
export interface SpendingTier extends Partial<Record<CategoryKey, SpendingCategory | null>> {
  name: string;
  /** 1 is the plan's main tier. */
  order: number;
}

export interface PolicySpending {
  policyId: string;
  medicalTiers?: SpendingTier[] | null;
  dentalTiers?: SpendingTier[] | null;
}

export interface TieredSpendingSummaryResponse {
  tieredSpendingSummary?: PolicySpending[] | null;
}

export interface SpendingAccountSummary {
  availableBalance?: number | null;
  /** Health care accounts only; the others have a `planYear`. */
  currentPeriodYear?: number;
  planYear?: number;
  currentBalance?: number | null;
  /** A fraction: 0.01 is one per cent. */
  interestRate?: number | null;
  yearToDateInterest?: number | null;
  fundingFrequency?: string;
  /** 999999.99 or more means no maximum. */
  yearlyMaximum?: number | null;
  yearlyContribution?: number | null;
  rolloverAmount?: number | null;
  accountNumber?: string;
  accountStatus?: string;
}

export interface SpendingAccountTransaction {
  description: string;
  /** Never negative: the transaction type gives the direction. */
  amount: number;
  /** When it was processed. */
  date: string;
  /** When it was submitted. */
  activityDate?: string;
  type: keyof typeof SPENDING_TRANSACTION_TYPE;
}

export interface SpendingAccount {
  /** One of `SPENDING_ACCOUNT_CODES`, or a code the app doesn't know yet. */
  accountCode: string;
  summaries?: SpendingAccountSummary[] | null;
  transactions?: SpendingAccountTransaction[] | null;
}

export interface SpendingAccountsResponse {
  spendingAccounts?: SpendingAccount[] | null;
}
