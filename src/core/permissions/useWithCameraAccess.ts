import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { ANALYTICS_PERMISSION_NAME, trackPermissionRequestEvent } from '@core/analytics/analytics';
import { showAlert } from '@platform/alerts';
import { openSettings } from '@platform/links';
import { requestCameraAccess } from '@platform/permissions';

/** The system permission prompt must close before the camera can open. */
const closingTime = 500;

/** Returns a wrapper that runs an action only if camera permission is granted. */
export const useWithCameraAccess = () => {
  const { t } = useTranslation();

  return useCallback(
    (action: () => void) => async (): Promise<void> => {
      const isAllowed = await requestCameraAccess();
      trackPermissionRequestEvent(ANALYTICS_PERMISSION_NAME.CAMERA, isAllowed);
      if (isAllowed) {
        // A browser has no such prompt, and Safari opens the camera only shortly after a tap.
        if (Platform.OS === 'web') action();
        else setTimeout(action, closingTime);
        return;
      }
      showAlert({
        title: t('components.permissions.camera.deniedTitle'),
        // iOS ends the app when the member changes this permission.
        message:
          Platform.OS === 'ios'
            ? t('components.permissions.camera.deniedSubTitleIOS')
            : t('components.permissions.camera.deniedSubTitleAndroid'),
        buttons: [
          { text: t('components.permissions.camera.notNow'), style: 'cancel' },
          { text: t('components.permissions.camera.settings'), onPress: () => void openSettings() },
        ],
      });
    },
    [t],
  );
};
