import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_TYPES } from '@core/analytics/analyticsTables';
import { trackEvent } from '@core/analytics/trackEvent';
import { getAttachmentUrlEndpoint } from '@core/api/documents';
import { showActionSheet } from '@platform/actionSheet';
import { shareFile, shareImages } from '@platform/share';
import { WalletModule } from '@platform/wallet';

import { otherFaceIndex } from './selectors';
import type { UIIdCard } from './types';
import { useWalletPass } from './useWalletPass';

export interface IdCardShareOption {
  id: 'share' | 'apple wallet' | 'cancel';
  title: string;
  action: () => void;
}

/** The ways in which the selected card can leave the app, and the state of their alerts. */
export function useIdCardShare(cards: readonly UIIdCard[], selected: UIIdCard | undefined) {
  const { t } = useTranslation();
  const [displayDisclaimerDialog, setDisplayDisclaimerDialog] = useState(false);
  const [displayShareFailDialog, setDisplayShareFailDialog] = useState(false);
  const downloadingUrl = useRef<string>(undefined);
  const { addToWallet, ...wallet } = useWalletPass();
  const tmgUrl = selected?.links?.['tmg-images']?.href;
  const passUrl = selected?.links?.['apple-wallet']?.href;
  const title = t('screens.idCards.idCard');

  function idCardShareOptions() {
    const options: IdCardShareOption[] = [];
    if (tmgUrl || !selected?.shouldRenderTempCard) {
      const action = () => setDisplayDisclaimerDialog(true);
      options.push({ id: 'share', title: t('screens.idCards.shareIdCard'), action });
    }
    if (WalletModule && passUrl) {
      const action = () => addToWallet(passUrl);
      options.push({ id: 'apple wallet', title: t('screens.idCards.addToAppleWallet'), action });
    }
    options.push({ id: 'cancel', title: t('components.alert.cancel'), action: () => undefined });
    return { options, cancelButtonIndex: options.length - 1 };
  }

  function handleShare() {
    if (!selected) return;
    const faces = [selected, cards[otherFaceIndex(cards.indexOf(selected))]];
    const urls = faces.map(({ image }) => `data:image/png;base64,${image}`);
    shareImages(urls, title).catch(() => setDisplayShareFailDialog(true));
    trackEvent({
      type: ANALYTICS_TYPES.SHARE_ID_CARD,
      name: 'Share ID Card',
      vars: { eVar135: 'non-government' },
    });
  }

  async function handleGovPlanShare(url: string) {
    // Nothing on the screen shows a running download, so members press again.
    if (downloadingUrl.current === url) return;
    downloadingUrl.current = url;
    try {
      const path = await getAttachmentUrlEndpoint(url, 'id-card', String(Math.random())).finally(
        () => (downloadingUrl.current = undefined),
      );
      await shareFile({ path, title, mimeType: 'application/pdf' });
      trackEvent({
        type: ANALYTICS_TYPES.DOWNLOAD_ID_CARD,
        name: 'Download ID Card',
        vars: { eVar135: 'government' },
      });
    } catch {
      setDisplayShareFailDialog(true);
    }
  }

  return {
    ...wallet,
    idCardShareOptions,
    handleShareIconPress: () => showActionSheet?.(idCardShareOptions()),
    handleShare,
    handleGovPlanShare,
    displayDisclaimerDialog,
    setDisplayDisclaimerDialog,
    displayShareFailDialog,
    setDisplayShareFailDialog,
    tmgUrl,
  };
}
