import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { homeApiErrorSelector, userHasLoggedOutSelector } from '@core/store/userSelectors';
import { showToast } from '@ui/components/showToast';

/**
 * Each failure stores a record of its own, so that the same text twice is told twice. It outlives the screen, which
 * is set up anew whenever a failed sign-in ends.
 */
let toldError: object | undefined;

/** Tells the member why a sign-in failed and why a session has ended. */
export function useSignInNotices(): void {
  const { t } = useTranslation();
  const error = useAppSelector(homeApiErrorSelector);
  const sessionEnded = useAppSelector(userHasLoggedOutSelector);

  useEffect(() => {
    if (!error.errorMessage || error === toldError) return;
    toldError = error;
    showToast({ type: 'error', text2: error.errorMessage, autoHide: false });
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
