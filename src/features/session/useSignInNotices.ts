import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { homeApiErrorSelector, userHasLoggedOutSelector } from '@core/store/userSelectors';
import { showToast } from '@ui/components/showToast';

/**
 * The last error shown, compared by identity so that a repeated message is shown again. Kept at module
 * level because the screen remounts after every failed sign-in.
 */
let lastShownError: object | undefined;

/** Shows a toast when sign-in fails or the session has ended. */
export function useSignInNotices(): void {
  const { t } = useTranslation();
  const error = useAppSelector(homeApiErrorSelector);
  const sessionEnded = useAppSelector(userHasLoggedOutSelector);

  useEffect(() => {
    if (!error.errorMessage || error === lastShownError) return;
    lastShownError = error;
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
