import { useCallback, useEffect, useLayoutEffect } from 'react';

import type { ApiRequest } from '@core/api/httpClient';
import { useUserResourceLink } from '@core/api/resourceHooks';
import type { SaveResult } from '@core/api/saveResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { buildPaperlessEnrollmentRequest } from './requests';
import { hasCurrentPreferences, rereadPreferences, usePreferencesGetStore, writePreferences } from './stores';
import type { MemberPreferences, PreferencesUpdate } from './types';

const usePreferencesLink = () => useUserResourceLink(RESOURCE_NAME.PREFERENCES) ?? undefined;

export function useRereadPreferences(): () => void {
  const url = usePreferencesLink();
  return useCallback(() => rereadPreferences(url), [url]);
}

export function useSavePreferences() {
  const url = usePreferencesLink();
  return useCallback(
    (data: PreferencesUpdate, options?: Pick<ApiRequest, 'headers' | 'canRefreshTokens'>) =>
      writePreferences({ url, data, ...options }),
    [url],
  );
}

/** The preferences for a screen. Loads them when it opens, unless they are cached; a failure waits for `reread`. */
export function usePreferences() {
  const url = usePreferencesLink();
  const { data, error, callApi } = usePreferencesGetStore();

  // Before paint, or the error of an earlier read would flash.
  useLayoutEffect(() => {
    if (!hasCurrentPreferences()) void callApi({ url });
  }, [callApi, url]);

  // A plan switch may empty the store while the screen is open.
  const isEmpty = !data && !error;
  useEffect(() => {
    if (isEmpty) void callApi({ url });
  }, [callApi, isEmpty, url]);

  const reread = useRereadPreferences();
  return { data, error, loading: isEmpty, reread: url ? reread : undefined };
}

/** Posts the enrollment and resolves to its own result. */
export function useEnrollPaperless(): (preferences: MemberPreferences) => Promise<SaveResult> {
  const save = useSavePreferences();
  const reread = useRereadPreferences();
  return useCallback(
    async (preferences) => {
      const result = await save(buildPaperlessEnrollmentRequest(preferences));
      // Perhaps only the response was lost.
      if (result.status === 'failed') reread();
      return result;
    },
    [reread, save],
  );
}
