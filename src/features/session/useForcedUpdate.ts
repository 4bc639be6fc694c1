import { useEffect, useRef } from 'react';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getErrorString } from '@core/api/errorText';
import { openExternalApp } from '@core/utils/deviceLinks';
import { showAlert } from '@platform/alerts';
import { configuration } from '@platform/configuration';
import { startImmediateUpdate } from '@platform/inAppUpdate';
import { i18n } from '@resources/i18n';

async function openStore(): Promise<void> {
  const { error } = await openExternalApp(configuration.APP_STORE_URL);
  if (error) AppMonitoringUtils.logError('Error opening app store', getErrorString(error));
}

/** Not dismissible: once the server rejects this version, the app is unusable until it is updated. */
function displayForceUpdateAlert(onClose: () => void): void {
  const update = () => {
    onClose();
    void openStore();
  };
  showAlert({
    title: i18n.t('screens.login.appUpdateDialogTitle'),
    message: i18n.t('screens.login.appUpdateDialogMessage', { stateAbbr: configuration.CORP_STATE }),
    buttons: [{ text: i18n.t('screens.login.update'), onPress: update }],
    cancelable: false,
  });
}

/** Resolves when the store's update has started or the alert has closed. */
async function handleForceUpdateError(): Promise<void> {
  try {
    const outcome = await startImmediateUpdate();
    if (outcome === 'updating') return;
    if (outcome === 'canceled') AppMonitoringUtils.log('User cancelled app update');
  } catch (error) {
    AppMonitoringUtils.logError(getErrorString(error), -1);
  }
  await new Promise<void>(displayForceUpdateAlert);
}

/** Runs the update flow once per error, but never two at a time: a failed prefetch is repeated on mount. */
export function useForcedUpdate(error: unknown, isForceUpdateError: boolean): void {
  const isRunning = useRef(false);
  useEffect(() => {
    if (!isForceUpdateError || isRunning.current) return;
    isRunning.current = true;
    void handleForceUpdateError().finally(() => {
      isRunning.current = false;
    });
  }, [error, isForceUpdateError]);
}
