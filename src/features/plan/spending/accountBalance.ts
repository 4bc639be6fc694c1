import { numberOf } from '@core/api/normalize';

import { SPENDING_ACCOUNT_CODES, type SpendingAccountSummary } from './types';

/** The newest year first, and a summary without a year last. */
export function sortSummaries(accountCode: string, summaries?: SpendingAccountSummary[] | null) {
  const field = accountCode === SPENDING_ACCOUNT_CODES.HCA ? 'currentPeriodYear' : 'planYear';
  const yearOf = (summary: SpendingAccountSummary) => numberOf(summary[field]) ?? 0;
  return [...(summaries ?? [])].sort((one, other) => yearOf(other) - yearOf(one));
}

export const getSpendingAccountBalance = (
  accountCode: string,
  summaries?: SpendingAccountSummary[] | null,
): number => sortSummaries(accountCode, summaries)[0]?.availableBalance ?? 0;
