import { createApi } from '@reduxjs/toolkit/query/react';

import { API_URL, SANDBOX_API_URL } from '@core/config/constants';
import type { DocumentLinks } from '@core/store/member';
import type { ResourceLink } from '@core/store/resourceLink';

import { baseQuery } from './baseQuery';
import { assembleFeatureLinks } from './resourceLinks';

/** Asked before sign-in: it names the endpoints of sign-in and sign-out. */
export const baseResourcesApi = createApi({
  reducerPath: 'baseApi',
  baseQuery,
  keepUnusedDataFor: 60,
  endpoints: (build) => ({
    getBaseResources: build.query<ResourceLink[], { isSandbox: boolean }>({
      query: ({ isSandbox }) => (isSandbox ? SANDBOX_API_URL : API_URL),
      transformResponse: ({ _links }: { _links: DocumentLinks }) => assembleFeatureLinks(_links),
    }),
  }),
});

export const { useGetBaseResourcesQuery } = baseResourcesApi;
