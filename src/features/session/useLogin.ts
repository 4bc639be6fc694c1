import { useCallback } from 'react';

import { prepareFeatureFlags } from '@core/analytics/featureFlags';
import { isUsingSandboxSelector } from '@core/store/baseSelectors';
import { useAppSelector } from '@core/store/hooks';
import { BASE_RESOURCE_NAME } from '@core/store/resourceNames';
import { showAlert } from '@platform/alerts';
import { i18n } from '@resources/i18n';
import { hideToast } from '@ui/components/showToast';

import { useFetchResourceLink } from './baseResources';
import { useLoginMutation } from './userApi';

/** The action of the sign-in button, and the state of its last request. */
export function useLogin() {
  const authUrl = useFetchResourceLink(BASE_RESOURCE_NAME.NEMBRA_AUTHORIZATION);
  const tokenUrl = useFetchResourceLink(BASE_RESOURCE_NAME.NEMBRA_ACCESS_TOKEN);
  const homeUrl = useFetchResourceLink(BASE_RESOURCE_NAME.HOME) ?? '';
  const isUsingSandbox = useAppSelector(isUsingSandboxSelector);
  const [login, { data, error, isLoading }] = useLoginMutation();

  const handleNembraLogin = useCallback(async () => {
    // The previous attempt's error stays visible until it is dismissed or the member retries.
    hideToast();
    void prepareFeatureFlags();
    if (authUrl && tokenUrl) await login({ authUrl, tokenUrl, homeUrl, isUsingSandbox });
    else showAlert({ title: i18n.t('screens.login.error.somethingWentWrong') });
  }, [authUrl, homeUrl, isUsingSandbox, login, tokenUrl]);

  return { handleNembraLogin, data, error, isLoading };
}
