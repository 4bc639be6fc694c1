import { commonApi } from '@core/api/commonApi';
import { createPlanGuard } from '@core/session/generations';

import { normalizeAccounts, normalizePolicies } from './normalize';
import { getSpendingError, getSpendingSuccess } from './slice';
import type { SpendingAccountsResponse, TieredSpendingSummaryResponse } from './types';

export const spendingApi = commonApi('spendingApi').injectEndpoints({
  endpoints: (build) => ({
    /** Also updates the spending slice, unless the plan changed before the response arrived. */
    getSpending: build.query<TieredSpendingSummaryResponse, string>({
      query: (url) => url,
      transformResponse: ({ tieredSpendingSummary }: TieredSpendingSummaryResponse) => ({
        tieredSpendingSummary: normalizePolicies(tieredSpendingSummary),
      }),
      async onQueryStarted(_url, { dispatch, queryFulfilled }) {
        const isSamePlan = createPlanGuard();
        const outcome = await queryFulfilled.then(
          ({ data }) => getSpendingSuccess(data),
          () => getSpendingError(),
        );
        if (isSamePlan()) dispatch(outcome);
      },
    }),

    getSpendingAccounts: build.query<SpendingAccountsResponse, string>({
      query: (url) => url,
      transformResponse: ({ spendingAccounts }: SpendingAccountsResponse) => ({
        spendingAccounts: normalizeAccounts(spendingAccounts),
      }),
    }),
  }),
});

export const { useGetSpendingQuery, useGetSpendingAccountsQuery } = spendingApi;
