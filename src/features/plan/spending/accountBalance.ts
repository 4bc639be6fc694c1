import { sortObjectArrayByKey } from '@core/utils/lists';

import { SPENDING_ACCOUNT_CODES, type SpendingAccountSummary } from './types';

/** The newest year first. */
export const sortSummaries = (accountCode: string, summaries?: SpendingAccountSummary[] | null) =>
  sortObjectArrayByKey(
    summaries ?? [],
    accountCode === SPENDING_ACCOUNT_CODES.HCA ? 'currentPeriodYear' : 'planYear',
  );

export const getSpendingAccountBalance = (
  accountCode: string,
  summaries?: SpendingAccountSummary[] | null,
): number => sortSummaries(accountCode, summaries)[0]?.availableBalance ?? 0;
