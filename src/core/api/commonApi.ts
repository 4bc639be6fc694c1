import { createApi } from '@reduxjs/toolkit/query/react';

import { baseQueryWithReauth } from './baseQuery';

interface CommonApiOptions<Tag extends string> {
  tagTypes?: readonly Tag[];
}

/** Creates an empty RTK Query API; each feature injects its own endpoints. */
export const commonApi = <Path extends string = '', Tag extends string = never>(
  reducerPath: Path = '' as Path,
  options: CommonApiOptions<Tag> = {},
) =>
  createApi({
    ...options,
    baseQuery: baseQueryWithReauth,
    reducerPath,
    keepUnusedDataFor: 60,
    endpoints: () => ({}),
  });
