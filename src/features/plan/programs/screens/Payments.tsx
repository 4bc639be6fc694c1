import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getError } from '@core/api/requestStore';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';
import { quillonSsoTokenSelector } from '@core/store/userSelectors';
import { WebView, type PageFailure } from '@platform/webView';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { OpenInTab } from '@ui/components/OpenInTab';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import { portalUrlOf, storePaymentCookie } from '../paymentSignOn';

/** The payment portal, with the member signed in by cookie. */
export function Payments() {
  const { t } = useTranslation();
  const url = portalUrlOf(useUserResourceLink('payments'));
  const token = useAppSelector(quillonSsoTokenSelector);
  const [signedInUrl, setSignedInUrl] = useState<string>();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const title = t('screens.home.paymentPortalTitle');

  useEffect(() => {
    storePaymentCookie(url, token).then(
      () => setSignedInUrl(url),
      (failure: unknown) => {
        AppMonitoringUtils.logError(JSON.stringify(getError(failure)), -1);
        setHasFailed(true);
      },
    );
  }, [url, token]);

  const reportFailure = ({ code, description }: PageFailure) => {
    AppMonitoringUtils.logError(`Payments SSO Error: ${description}`, code);
    setHasFailed(true);
  };

  return (
    <BaseScreen disableRefresh hideBottomTabBar embedInScrollView={false} screenTitle={title}>
      {hasFailed ? (
        <ErrorScreen
          heading={t('screens.ssoWebView.errorTitle')}
          text={t('screens.ssoWebView.errorDescription', { feature: title })}
          testID="payments-error"
        />
      ) : (
        <>
          {!hasLoaded && (
            <Column position="absolute" width="100%" height="100%" justifyContent="center">
              <Spinner />
            </Column>
          )}
          <OpenInTab url={url} />
          {signedInUrl === url && (
            <WebView
              title={title}
              url={url}
              testID="payments-webview"
              onPageChange={({ isLoading }) => !isLoading && setHasLoaded(true)}
              onFailure={reportFailure}
            />
          )}
        </>
      )}
    </BaseScreen>
  );
}
