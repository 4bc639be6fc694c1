import { commonApi } from '@core/api/commonApi';
import { recordsOf } from '@core/api/normalize';
import { createPlanGuard } from '@core/session/generations';

import { getSpendingError, getSpendingSuccess } from './slice';
import type { SpendingAccountsResponse, TieredSpendingSummaryResponse } from './types';

export const spendingApi = commonApi('spendingApi').injectEndpoints({
  endpoints: (build) => ({
    /** Also updates the spending slice, unless the plan changed before the response arrived. */
    getSpending: build.query<TieredSpendingSummaryResponse, string>({
      query: (url) => url,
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
      // An account without a code can't be labelled or opened.
      transformResponse: ({ spendingAccounts }: SpendingAccountsResponse) => ({
        spendingAccounts: recordsOf(spendingAccounts).filter(
          ({ accountCode }) => typeof accountCode === 'string' && accountCode !== '',
        ),
      }),
    }),
  }),
});

export const { useGetSpendingQuery, useGetSpendingAccountsQuery } = spendingApi;
