import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getCookieDomainName, type SsoRequest } from '@core/api/sso';
import { SSO_AUTH_COOKIE } from '@core/config/constants';
import { setCookie } from '@platform/cookies';
import { WebView, type PageFailure, type PageState } from '@platform/webView';
import { BaseScreen, type BaseScreenProps } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { OpenInTab } from '@ui/components/OpenInTab';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import { isRedirectUrl, canSendCredentials, getRedirectUrl } from './redirect';

type FrameOptions = Pick<
  BaseScreenProps,
  | 'customHeader'
  | 'customSubHeader'
  | 'hideHeader'
  | 'isModal'
  | 'showBackButton'
  | 'onGoBackPress'
  | 'headerLeft'
  | 'headerRight'
  | 'stickyFooter'
>;

export type SsoWebViewParams = SsoRequest & FrameOptions & { method?: string };

/** The partner's page may need the cookie on its first request. */
function useSignOnCookie(url: string, token: string): boolean {
  const [isStored, setIsStored] = useState(false);
  useEffect(() => {
    if (!token) return;
    const domain = getCookieDomainName(url);
    const cookie = { name: SSO_AUTH_COOKIE, value: token, domain, path: '/am', secure: true };
    setCookie(`https://${domain}/am/idpssoinitpost`, cookie)
      .catch(() => AppMonitoringUtils.logError('Error storing the single sign-on cookie', -1))
      .finally(() => setIsStored(true));
  }, [token, url]);
  return isStored;
}

/** Shows a partner or portal page with the member already signed in. Without a token it shows the error. */
export function SsoWebView() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ SsoWebView: SsoWebViewParams }>>();
  const {
    url,
    postObject,
    headers,
    screenTitle,
    authCookie,
    method = 'post',
    onGoBackPress,
    ...frame
  } = params;
  const [currentUrl, setCurrentUrl] = useState(url);
  const [page, setPage] = useState<PageState>();
  const [hasFailed, setHasFailed] = useState(false);
  const isCookieStored = useSignOnCookie(url, authCookie);

  const isWaiting = !page || page.isLoading || isRedirectUrl(page.url);
  const signOn = canSendCredentials(currentUrl, url) && { method, headers, body: postObject };

  const followPage = useCallback((next: PageState) => {
    setPage(next);
    const redirectUrl = Platform.OS === 'android' ? getRedirectUrl(next.url) : undefined;
    if (!redirectUrl) return;
    setHasFailed(false);
    setCurrentUrl(redirectUrl);
  }, []);

  const reportFailure = useCallback(
    ({ code }: PageFailure) => {
      AppMonitoringUtils.logError(`Error loading WebViewSSO for ${screenTitle}`, code);
      setHasFailed(true);
      // A page that fails to load may never report that loading has ended.
      setPage((last) => ({ url: last?.url ?? '', isLoading: false }));
    },
    [screenTitle],
  );

  return (
    <BaseScreen
      {...frame}
      disableRefresh
      hideBottomTabBar
      embedInScrollView={false}
      screenTitle={screenTitle}
      onGoBackPress={onGoBackPress ?? navigation.goBack}
    >
      {!authCookie || (hasFailed && !isWaiting) ? (
        <ErrorScreen
          heading={t('screens.ssoWebView.errorTitle')}
          text={t('screens.ssoWebView.errorDescription', { feature: screenTitle })}
          testID="ssoWebView-error"
        />
      ) : (
        <Column flex={1}>
          {isWaiting && (
            <Column position="absolute" top={0} bottom={0} left={0} right={0} justifyContent="center">
              <Spinner />
            </Column>
          )}
          <OpenInTab {...signOn} url={currentUrl} />
          <Column flex={1} opacity={isWaiting ? 0 : 1}>
            {isCookieStored && (
              <WebView
                {...signOn}
                title={screenTitle}
                url={currentUrl}
                isPrivate
                testID="sso-web-view"
                onPageChange={followPage}
                onFailure={reportFailure}
              />
            )}
          </Column>
        </Column>
      )}
    </BaseScreen>
  );
}
