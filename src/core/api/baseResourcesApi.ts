import { createApi } from '@reduxjs/toolkit/query/react';

import { API_URL, SANDBOX_API_URL } from '@core/config/constants';
import type { DocumentLinks } from '@core/store/member';
import { assembleFeatureLinks, type ResourceLink } from '@core/store/resources';

import { baseQuery } from './baseQuery';

/** Fetched before sign-in: provides the sign-in and sign-out endpoints. */
export const baseResourcesApi = createApi({
  reducerPath: 'baseApi',
  baseQuery,
  keepUnusedDataFor: 60,
  endpoints: (build) => ({
    getBaseResources: build.query<ResourceLink[], { isSandbox: boolean }>({
      async queryFn({ isSandbox }, _api, _options, send) {
        const { data, error } = await send(isSandbox ? SANDBOX_API_URL : API_URL);
        if (error) return { error };
        const links = (data as { _links?: DocumentLinks } | null)?._links;
        const resources = assembleFeatureLinks(links ?? {});
        return resources.some(({ link }) => link)
          ? { data: resources }
          : { error: { message: 'The base resources have no links.' } };
      },
    }),
  }),
});

export const { useGetBaseResourcesQuery } = baseResourcesApi;
