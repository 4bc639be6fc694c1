import { skipToken } from '@reduxjs/toolkit/query/react';
import { useMemo } from 'react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { currentUserSelector } from '@core/store/userSelectors';

import { useGetSpendingQuery } from './api';
import { getUserSpendingForHomescreen, userHasSpending } from './homeFigures';
import { summarizeSpending } from './summaryRows';
import type { PlanCategory, PolicySpending } from './types';

/** Spending against the limits of the member's policies. Check `canViewSpending` before `isError`. */
export function useTieredSpending() {
  const link = useUserResourceLink(RESOURCE_NAME.TIERED_SPENDING_SUMMARY);
  const outcome = useQueryResult(useGetSpendingQuery(link || skipToken));
  const hasSpending = useMemo(() => userHasSpending(outcome.data?.tieredSpendingSummary), [outcome.data]);
  return { ...outcome, hasSpending, canViewSpending: !!link };
}

/** The two figures of the dashboard. */
export function useGetHomeScreenSpending() {
  const user = useAppSelector(currentUserSelector);
  const { data, isLoading, isError, refetch, hasSpending, canViewSpending } = useTieredSpending();
  const spendingData = useMemo(
    () => getUserSpendingForHomescreen(data?.tieredSpendingSummary ?? [], user),
    [data, user],
  );
  return {
    spendingData,
    spendingLoading: isLoading,
    spendingError: isError,
    hasSpending,
    handleGetSpending: refetch,
    canViewSpending,
  };
}

/** How the spending summary arranges its cards. */
export const useSummarizeSpending = (policies: readonly PolicySpending[], planCategory: PlanCategory) =>
  summarizeSpending(policies, planCategory, useAppSelector(currentUserSelector));
