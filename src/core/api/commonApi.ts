import { createApi } from '@reduxjs/toolkit/query/react';

import { baseQueryWithReauth } from './baseQuery';

interface CommonApiOptions<Tag extends string> {
  tagTypes?: readonly Tag[];
}

/** An API cache without endpoints; each feature injects its own. */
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
