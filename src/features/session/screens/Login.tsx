import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getErrorString } from '@core/api/errorText';
import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { isUsingSandboxSelector } from '@core/store/baseSelectors';
import { saveAppLanguage, setExperienceCloudId, switchApiEnvironment } from '@core/store/baseSlice';
import type { CoreState } from '@core/store/coreState';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { userAccessTokenSelector, userLoadingSelector } from '@core/store/userSelectors';
import { getExperienceCloudId } from '@platform/analyticsClient';
import { reloadIfOutdated } from '@platform/release';
import { useSignInWindow } from '@platform/signIn/signInWindow';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';

import { useBaseResources } from '../baseResources';
import { SignInPanel } from '../components/SignInPanel';
import { useForcedUpdate } from '../useForcedUpdate';
import { useLogin } from '../useLogin';
import { isSignedInSelector } from '../useLogout';
import { useSignInNotices } from '../useSignInNotices';

function useVisitorId(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    getExperienceCloudId().then(
      (ecid) => dispatch(setExperienceCloudId({ ecid })),
      (error: unknown) => AppMonitoringUtils.logError(getErrorString(error), -1),
    );
  }, [dispatch]);
}

function useAppLanguage(): void {
  const dispatch = useAppDispatch();
  const { i18n } = useTranslation();
  const isSandbox = useAppSelector(isUsingSandboxSelector);
  useEffect(() => {
    dispatch(saveAppLanguage({ lng: i18n.language }));
  }, [dispatch, i18n.language, isSandbox]);
}

/**
 * Opens the tabs as soon as a member is signed in, even if an earlier instance of this screen started the sign-in.
 * Navigating back here is always accidental (e.g. Android's back button on a failed dashboard), so the tabs reopen.
 */
function useOpenTabs(): void {
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(isSignedInSelector);
  const isShown = useIsFocused();
  useEffect(() => {
    if (isSignedIn && isShown) navigation.navigate(ROOT_ROUTE_NAMES.BOTTOM_TAB);
  }, [isShown, isSignedIn, navigation]);
}

/** The page may have been open for days. */
function useLatestRelease(isBusy: boolean): void {
  useEffect(() => {
    if (isBusy) return undefined;
    let cancel: (() => void) | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      cancel?.();
      cancel = state === 'active' ? reloadIfOutdated() : undefined;
    });
    return () => {
      subscription.remove();
      cancel?.();
    };
  }, [isBusy]);
}

/** True from the start of a sign-in until the session has ended, including a sign-out that is still running. */
const isBusySelector = (state: CoreState) =>
  userLoadingSelector(state) || userAccessTokenSelector(state) !== '';

export function Login() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { error, isError, isFetching, isForceUpdateError, refetch } = useBaseResources();
  const { handleNembraLogin } = useLogin();
  const isBusy = useAppSelector(isBusySelector);
  const signInWindow = useSignInWindow();

  useAppLanguage();
  useVisitorId();
  useOpenTabs();
  useLatestRelease(isBusy);
  useSignInNotices();
  useForcedUpdate(error, isForceUpdateError);

  const handleOnRefresh = useCallback(() => {
    if (isError) void refetch();
  }, [isError, refetch]);

  const switchServer = useCallback(() => {
    signInWindow.cancel?.();
    dispatch(switchApiEnvironment());
  }, [dispatch, signInWindow]);

  return (
    <BaseScreen
      currentScreen="Login"
      hideHeader
      disableRefresh={!isError}
      refreshing={isError && isFetching}
      onRefresh={handleOnRefresh}
    >
      {isError ? (
        <ErrorScreen
          headingLevel={1}
          heading={t('screens.general.cantAccessApp')}
          text={t('screens.general.apiErrorMessage')}
          testID="login-screen-error"
          onRetry={handleOnRefresh}
        />
      ) : (
        <SignInPanel
          // During a sign-in in another window, the button shows that window again, or opens a closed one.
          isBusy={isFetching || (isBusy && !signInWindow.show)}
          onSignIn={signInWindow.show ?? handleNembraLogin}
          onSwitchServer={switchServer}
        />
      )}
    </BaseScreen>
  );
}
