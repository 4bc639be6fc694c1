/*
 * Builds a spending accounts response with two accounts, HCA and HSA. Each account combines shared
 * custodian fields, its yearly summaries and a separately exported transaction list. The
 * `satisfies` checks compare the samples with the app's types and still allow the extra fields
 * that a response carries, which a plain check on an object literal would reject.
 */
import type {
  SpendingAccount,
  SpendingAccountsResponse,
  SpendingAccountSummary,
  SpendingAccountTransaction,
} from '@features/plan/spending/types';

/** Responses include extra fields that the app doesn't use. */
type WithExtraFields<Fields> = Fields & Record<string, unknown>;

/**
 * The same in each yearly summary of the HCA account, which adds its own year and amounts.
 */
const rewards = {
  name: 'Wellness Rewards',
  fundingFrequency: 'Annually',
  fundingFrequencyEffectiveDate: 'April 01, 2011',
};

/**
 * Spread into both accounts, which therefore share one `_links` object.
 */
const custodian = { dataStatus: 'COMPLETE', currency: '$', _links: {} };

/**
 * Amounts have no sign; `type` and `credit` tell the direction and must agree. The entries aren't
 * in date order (January 2022, June 2019, February 2022), so code that shows the latest first has
 * to sort them.
 */
export const mockSpendingAccountTransactionsHCA = [
  {
    description: 'Renewal',
    activityDate: '2022-01-01',
    type: 'CREDIT',
    amount: 0,
    date: '2022-01-01',
    credit: true,
  },
  {
    description: 'Payroll Deduction',
    activityDate: '2019-06-19',
    type: 'CREDIT',
    amount: 10,
    date: '2019-06-19',
    credit: true,
  },
  {
    description: 'Payment to Lakeside Family Medicine',
    activityDate: '2022-02-23',
    type: 'DEBIT',
    amount: 435.86,
    date: '2022-02-23',
    credit: false,
  },
] satisfies WithExtraFields<SpendingAccountTransaction>[];

/**
 * The date is written out in words here, unlike the ISO dates of the HCA list, and there is no
 * `activityDate`. Code that handles both lists has to accept either form.
 */
export const mockSpendingAccountTransactionsHSA = [
  {
    description: 'Payroll Deduction',
    type: 'CREDIT',
    amount: 19.23,
    credit: true,
    date: 'February 01, 2019',
  },
] satisfies WithExtraFields<SpendingAccountTransaction>[];

/**
 * The summaries run 2019, 2018, 2022, so neither the first nor the last position can be assumed to
 * follow from sorting. Use `currentPeriodYear` to find a year.
 */
export const mockSpendingAccountHCA = {
  accountCode: 'HCA',
  accountType: 'HCA01',
  vendorName: 'Harbor Benefit Accounts',
  vendorCode: 'HBA',
  tabTitle: 'HCA',
  ...custodian,
  summaries: [
    {
      currentPeriodYear: 2019,
      ...rewards,
      yearlyMaximum: 999999.99,
      yearlyContribution: 250,
      rolloverAmount: 0,
      availableBalance: 120.5,
    },
    {
      currentPeriodYear: 2018,
      ...rewards,
      yearlyMaximum: 500,
      yearlyContribution: 500,
      rolloverAmount: 75,
      availableBalance: 0,
    },
    {
      currentPeriodYear: 2022,
      ...rewards,
      yearlyMaximum: 999999.99,
      yearlyContribution: 300,
      rolloverAmount: 120.5,
      availableBalance: 10.4,
    },
  ] satisfies WithExtraFields<SpendingAccountSummary>[],
  transactions: mockSpendingAccountTransactionsHCA,
} satisfies WithExtraFields<SpendingAccount>;

/**
 * Names its year `planYear`, where the HCA summaries use `currentPeriodYear`, and has no yearly
 * maximum or contribution.
 */
const summaryHSA = {
  planYear: 2019,
  accountStatus: 'ACTIVE',
  accountName: 'Health Savings Account',
  accountNumber: '40218865',
  yearToDateInterest: 0.13,
  interestRate: 0.0001,
  currentBalance: 615.44,
  availableBalance: 615.44,
} satisfies WithExtraFields<SpendingAccountSummary>;

export const mockSpendingAccountHSA = {
  accountCode: 'HSA',
  accountType: 'HSA',
  vendorName: 'Northgate Savings Bank',
  vendorCode: 'NSB',
  tabTitle: 'HSA',
  ...custodian,
  summaries: [summaryHSA],
  transactions: mockSpendingAccountTransactionsHSA,
} satisfies WithExtraFields<SpendingAccount>;

export const mockSpendingAccountData = {
  spendingAccounts: [mockSpendingAccountHCA, mockSpendingAccountHSA],
} satisfies SpendingAccountsResponse;
