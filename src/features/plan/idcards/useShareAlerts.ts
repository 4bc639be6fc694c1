import { useTranslation } from 'react-i18next';

import { configuration } from '@platform/configuration';
import { useAlertWhen } from '@ui/overlay/useAlertWhen';

import type { useIdCardShare } from './useIdCardShare';

/** Shows the disclaimer before sharing, and the failures of sharing and of the wallet. */
export function useShareAlerts(share: ReturnType<typeof useIdCardShare>): void {
  const { t } = useTranslation();
  const ok = t('components.alert.ok');
  const closeDisclaimer = () => share.setDisplayDisclaimerDialog(false);

  const proceed = () => {
    closeDisclaimer();
    if (share.tmgUrl) void share.handleGovPlanShare(share.tmgUrl);
    else share.handleShare();
  };

  useAlertWhen(share.displayDisclaimerDialog, {
    title: t('components.alert.disclaimer'),
    message: t('components.alert.disclaimerDescription', { stateAbbr: configuration.CORP_STATE }),
    buttons: [
      { text: t('components.alert.dontAllow'), style: 'cancel', onPress: closeDisclaimer },
      { text: t('components.alert.continue'), onPress: proceed },
    ],
  });
  useAlertWhen(share.displayShareFailDialog, {
    title: t('components.alert.unableToShare'),
    message: t('components.alert.unableToShareDesc'),
    buttons: [{ text: ok, onPress: () => share.setDisplayShareFailDialog(false) }],
  });
  useAlertWhen(share.addToWalletError, {
    title: t('components.alert.unableToSave'),
    message: t('components.alert.unableToSaveDesc'),
    buttons: [{ text: ok, onPress: () => share.setAddToWalletError(false) }],
  });
}
