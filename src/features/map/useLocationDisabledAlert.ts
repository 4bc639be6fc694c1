import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import {
  trackDialogClickEvent,
  trackDialogImpressionEvent,
  trackErrorEvent,
} from '@core/analytics/analytics';
import { openNativeAppSettings } from '@core/utils/deviceLinks';
import { showAlert, type AlertButton } from '@platform/alerts';
import { canOpenSettings } from '@platform/links';

interface AlertCallbacks {
  onNotNowPress?: () => void;
  onSettingsPress?: () => void;
}

const dialogType = 'confirmation';

/** The alert that says that location is off and offers the system settings, where the app can open them. */
export function useLocationDisabledAlert(texts: { title?: string; description?: string } = {}) {
  const { t } = useTranslation();
  const title = texts.title ?? t('components.locationDisabledAlert.title');
  const message = texts.description ?? t('components.locationDisabledAlert.description');

  const showLocationDisabledAlert = useCallback(
    ({ onNotNowPress, onSettingsPress }: AlertCallbacks = {}) => {
      const notNow = t('components.locationDisabledAlert.button.notNow');
      const settings = t('components.locationDisabledAlert.button.settings');
      const notNowButton: AlertButton = {
        text: notNow,
        style: 'cancel',
        onPress() {
          onNotNowPress?.();
          trackDialogClickEvent(title, dialogType, { callToActionText: notNow });
        },
      };
      const settingsButton: AlertButton = {
        text: settings,
        isPreferred: true,
        async onPress() {
          await openNativeAppSettings().catch(trackErrorEvent);
          onSettingsPress?.();
          trackDialogClickEvent(title, dialogType, { callToActionText: settings });
        },
      };
      showAlert({
        title,
        message,
        buttons: canOpenSettings ? [notNowButton, settingsButton] : [notNowButton],
      });
      trackDialogImpressionEvent(title, dialogType);
    },
    [message, t, title],
  );

  return { showLocationDisabledAlert };
}
