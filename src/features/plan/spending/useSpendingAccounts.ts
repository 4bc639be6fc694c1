import { skipToken } from '@reduxjs/toolkit/query/react';
import { useMemo } from 'react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { sortSummaries } from './accountBalance';
import { useGetSpendingAccountsQuery } from './api';
import type { SpendingAccount, SpendingAccountTransaction } from './types';

const noAccounts: SpendingAccount[] = [];
const noTransactions: SpendingAccountTransaction[] = [];

/** The member's accounts, in the server's order. */
export function useGetSpendingAccounts() {
  const link = useUserResourceLink(RESOURCE_NAME.SPENDING_ACCOUNTS);
  const { data, ...outcome } = useQueryResult(useGetSpendingAccountsQuery(link || skipToken));
  return {
    spendingAccounts: data?.spendingAccounts ?? noAccounts,
    spendingAccountsLoading: outcome.isLoading,
    spendingAccountsError: outcome.isError,
    refetchSpendingAccounts: outcome.refetch,
  };
}

/** One account, newest year first. Falls back to the first account if the code isn't found. */
export function useGetSpendingAccount(accountCode: string, position = 0) {
  const { spendingAccounts } = useGetSpendingAccounts();
  const isOfKind = (candidate?: SpendingAccount) => candidate?.accountCode === accountCode;
  const account: SpendingAccount | undefined =
    [spendingAccounts[position], ...spendingAccounts].find(isOfKind) ?? spendingAccounts[0];
  const summaries = useMemo(
    () => sortSummaries(accountCode, account?.summaries),
    [accountCode, account?.summaries],
  );
  return { account, summaries, transactions: account?.transactions ?? noTransactions };
}
