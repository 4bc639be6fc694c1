import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { homeApiErrorSelector, userHasLoggedOutSelector } from '@core/store/userSelectors';
import { showToast } from '@ui/components/showToast';

/** Tells the member why a sign-in failed and why a session has ended. */
export function useSignInNotices(): void {
  const { t } = useTranslation();
  const error = useAppSelector(homeApiErrorSelector);
  const sessionEnded = useAppSelector(userHasLoggedOutSelector);
  const seenError = useRef(error);

  useEffect(() => {
    // Each failure stores a record of its own, so the same text twice is told twice.
    if (seenError.current === error) return;
    seenError.current = error;
    if (error.errorMessage) showToast({ type: 'error', text2: error.errorMessage, autoHide: false });
  }, [error]);

  useEffect(() => {
    if (!sessionEnded) return;
    showToast({
      type: 'successToast',
      text1: t('screens.login.logout.title'),
      text2: t('screens.login.logout.message'),
      autoHide: true,
    });
  }, [sessionEnded, t]);
}
