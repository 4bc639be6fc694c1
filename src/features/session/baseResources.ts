import { useEffect } from 'react';

import type { AppDispatch } from '@app/store';
import { baseResourcesApi, useGetBaseResourcesQuery } from '@core/api/baseResourcesApi';
import { isUsingSandboxSelector } from '@core/store/baseSelectors';
import { fetchBaseResourcesSuccess, saveAppLanguage } from '@core/store/baseSlice';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { readState } from '@core/store/storeRef';
import { i18n } from '@resources/i18n';

export const BASE_RESOURCES_ERROR_TYPE = { UPDATE_REQUIRED: 'UPDATE_REQUIRED' } as const;

const isUpdateRequired = (error: unknown): boolean => {
  const body = (error as { data?: { error?: { type?: string } } } | undefined)?.data;
  return body?.error?.type === BASE_RESOURCES_ERROR_TYPE.UPDATE_REQUIRED;
};

/** Starts the sign-in screen's request before the first render. */
export function prefetchBaseResources(dispatch: AppDispatch): void {
  dispatch(saveAppLanguage({ lng: i18n.language }));
  const isSandbox = isUsingSandboxSelector(readState());
  dispatch(baseResourcesApi.util.prefetch('getBaseResources', { isSandbox }, {}));
}

/** In seconds. The prefetched response may arrive just before the sign-in screen mounts. */
const freshFor = 5;

/** Fetches the base resources (the sign-in and sign-out endpoints) on every mount. */
export function useBaseResources() {
  const dispatch = useAppDispatch();
  const isSandbox = useAppSelector(isUsingSandboxSelector);
  const { data, error, isError, isFetching, refetch } = useGetBaseResourcesQuery(
    { isSandbox },
    { refetchOnMountOrArgChange: freshFor },
  );

  useEffect(() => {
    if (data) dispatch(fetchBaseResourcesSuccess({ resources: data }));
  }, [data, dispatch]);

  return {
    data,
    error,
    // Keep the error until the retry has finished, so the screen doesn't flicker.
    isError: isError || (isFetching && error !== undefined),
    isFetching,
    refetch,
    isForceUpdateError: isUpdateRequired(error),
  };
}

export function useFetchResourceLink(feature: string): string | null {
  const isSandbox = useAppSelector(isUsingSandboxSelector);
  const { data } = useGetBaseResourcesQuery({ isSandbox });
  return data?.find((resource) => resource.feature === feature)?.link ?? null;
}
