import { numberToCurrency } from '@core/utils/numbers';
import { i18n } from '@resources/i18n';
import type { spendingTexts } from '@resources/translations/screens/spending';

import { SPENDING_ACCOUNT_CODES, type SpendingAccountSummary } from './types';

type Label = keyof typeof spendingTexts.spendingAccount;
type Row = [label: Label, value: string | undefined];

const unlimitedMaximum = 999_999.99;

/** An account of an unknown type is named by its code. */
export const getAccountName = (accountCode: string): string =>
  i18n.t(`screens.home.spendingAccounts.${accountCode.toLowerCase()}`, { defaultValue: accountCode });

/** A null amount counts as 0; only an absent one has no row. */
const ifSent = (amount: number | null | undefined, format: (amount: number) => string = numberToCurrency) =>
  amount === undefined ? undefined : format(amount ?? 0);

/** Rounds away floating-point noise: 0.07 * 100 is 7.000000000000001. */
const percentage = (fraction: number) => `${Number((fraction * 100).toPrecision(12))}%`;

const maximum = (amount: number) =>
  amount >= unlimitedMaximum ? i18n.t('screens.spendingAccount.hcaUnlimitedMax') : numberToCurrency(amount);

function rowsOfType(accountCode: string, summary: SpendingAccountSummary): Row[] {
  if (accountCode === SPENDING_ACCOUNT_CODES.HCA) {
    return [
      ['fundingFrequency', summary.fundingFrequency],
      ['hcaMaximum', ifSent(summary.yearlyMaximum, maximum)],
      ['hcaContribution', ifSent(summary.yearlyContribution)],
      ['rollover', ifSent(summary.rolloverAmount)],
    ];
  }
  const currentBalance: Row = ['currentBalance', ifSent(summary.currentBalance)];
  if (accountCode !== SPENDING_ACCOUNT_CODES.HSA) return [currentBalance];
  return [
    currentBalance,
    ['interestRate', ifSent(summary.interestRate, percentage)],
    ['ytdInterest', ifSent(summary.yearToDateInterest)],
  ];
}

/** The labeled balances that apply to this type of account. */
export function getBalanceRows(accountCode: string, summary: SpendingAccountSummary = {}) {
  const rows: Row[] = [
    ['availableBalance', numberToCurrency(summary.availableBalance ?? 0)],
    ...rowsOfType(accountCode, summary),
  ];
  return rows.flatMap(([name, value]) =>
    value === undefined ? [] : { label: i18n.t(`screens.spendingAccount.${name}`), value },
  );
}
