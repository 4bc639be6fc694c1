import { useEffect } from 'react';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getErrorString } from '@core/api/errorText';
import { configuration } from '@core/config/configuration';
import { openExternalApp } from '@core/config/deviceLinks';
import { showAlert } from '@platform/alerts';
import { startImmediateUpdate } from '@platform/inAppUpdate';
import { i18n } from '@resources/i18n';

async function openStore(): Promise<void> {
  const { error } = await openExternalApp(configuration.APP_STORE_URL);
  if (error) AppMonitoringUtils.logError('Error opening app store', getErrorString(error));
}

/** Not dismissible: once the server rejects this version, the app is unusable until it is updated. */
function displayForceUpdateAlert(): void {
  showAlert({
    title: i18n.t('screens.login.appUpdateDialogTitle'),
    message: i18n.t('screens.login.appUpdateDialogMessage', { stateAbbr: configuration.CORP_STATE }),
    buttons: [{ text: i18n.t('screens.login.update'), onPress: () => void openStore() }],
    cancelable: false,
  });
}

async function handleForceUpdateError(): Promise<void> {
  try {
    const outcome = await startImmediateUpdate();
    if (outcome === 'updating') return;
    if (outcome === 'canceled') AppMonitoringUtils.log('User cancelled app update');
  } catch (error) {
    AppMonitoringUtils.logError(getErrorString(error), -1);
  }
  displayForceUpdateAlert();
}

/** Runs the update flow once per error. */
export function useForcedUpdate(error: unknown, isForceUpdateError: boolean): void {
  useEffect(() => {
    if (isForceUpdateError) void handleForceUpdateError();
  }, [error, isForceUpdateError]);
}
