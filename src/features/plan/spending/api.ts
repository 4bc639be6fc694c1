import { commonApi } from '@core/api/commonApi';
import { withinPlan } from '@core/session/generations';

import { getSpendingError, getSpendingSuccess } from './slice';
import type { SpendingAccountsResponse, TieredSpendingSummaryResponse } from './types';

export const spendingApi = commonApi('spendingApi').injectEndpoints({
  endpoints: (build) => ({
    /** Also fills the spending slice, unless the member has other links by the time of the answer. */
    getSpending: build.query<TieredSpendingSummaryResponse, string>({
      query: (url) => url,
      async onQueryStarted(_url, { dispatch, queryFulfilled }) {
        const isSamePlan = withinPlan();
        const outcome = await queryFulfilled.then(
          ({ data }) => getSpendingSuccess(data),
          () => getSpendingError(),
        );
        if (isSamePlan()) dispatch(outcome);
      },
    }),

    getSpendingAccounts: build.query<SpendingAccountsResponse, string>({
      query: (url) => url,
      // An account without a code can be neither named nor opened.
      transformResponse: ({ spendingAccounts }: SpendingAccountsResponse) => ({
        spendingAccounts: spendingAccounts?.filter((account) => account?.accountCode),
      }),
    }),
  }),
});

export const { useGetSpendingQuery, useGetSpendingAccountsQuery } = spendingApi;
