import { useNavigation, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, type ReactNode } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { ROOT_ROUTE_NAMES } from '@core/navigation/routeNames';
import { closeChat, isChatInProgress } from '@core/session/chat';
import { isUserIdleSelector } from '@core/store/appSelectors';
import { updateUserIsIdle } from '@core/store/appSlice';
import type { CoreState } from '@core/store/coreState';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { tokenRefreshFailedSelector, userAccessTokenSelector } from '@core/store/userSelectors';
import { UtilsModule } from '@platform/nativeUtilities';
import { ActivityContext } from '@ui/components/ActivityContext';
import { reportTouch } from '@ui/overlay/touchOutside';

import { createIdleTimer } from './idleTimer';
import { useLogout } from './useLogout';
import { watchActivity } from './watchActivity';

const closeOpenAlerts = async () => {
  try {
    await UtilsModule.dismissAlerts();
  } catch {
    AppMonitoringUtils.logError('Error dismissing alerts', 0);
  }
};

/** Watches touches and typing, signs out an idle member, and resets navigation when the session ends. */
export function InactivityMonitor({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const store = useStore<CoreState>();
  // Outside of the navigators, this is the container's ref.
  const navigation = useNavigation() as unknown as NavigationContainerRef<ParamListBase>;
  const isIdle = useAppSelector(isUserIdleSelector);
  // The tokens stay until the server has ended an idle session, but nobody may see its data meanwhile.
  const isSignedIn = useAppSelector((state) => userAccessTokenSelector(state) !== '') && !isIdle;
  const refreshFailed = useAppSelector(tokenRefreshFailedSelector) && !isIdle;
  // Signs the member out as soon as she is idle.
  useLogout();

  const resetTo = useCallback(
    (name: string) => navigation.reset({ index: 0, routes: [{ name }] }),
    [navigation],
  );

  const timer = useMemo(
    () =>
      createIdleTimer(() => {
        const isSignedOut = userAccessTokenSelector(store.getState()) === '';
        if (isSignedOut || isChatInProgress()) return false;
        dispatch(updateUserIsIdle());
        return true;
      }),
    [dispatch, store],
  );

  useEffect(() => {
    timer.catchUp();
    const stopWatching = watchActivity(timer.restart);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') timer.catchUp();
    });
    return () => {
      subscription.remove();
      stopWatching();
      timer.stop();
    };
  }, [timer]);

  // At start-up there is no session to end, and a reset would mount the sign-in screen a second time.
  const wasSignedIn = useRef(isSignedIn);
  useEffect(() => {
    if (isSignedIn === wasSignedIn.current) return;
    wasSignedIn.current = isSignedIn;
    // A sign-in can take minutes, in pages outside the app, where the timer sees no activity.
    if (isSignedIn) timer.start();
    else void closeOpenAlerts().then(() => resetTo(ROOT_ROUTE_NAMES.LOGIN));
  }, [isSignedIn, resetTo, timer]);

  useEffect(() => {
    if (!refreshFailed) return;
    void closeOpenAlerts();
    closeChat();
    resetTo(ROOT_ROUTE_NAMES.TOKEN_REFRESH_FAIL);
  }, [refreshFailed, resetTo]);

  const watchTouch = () => {
    timer.restart();
    return false;
  };

  return (
    <View
      style={styles.container}
      onStartShouldSetResponderCapture={watchTouch}
      // On Android, a press by a screen reader or a keyboard sends no touch.
      onClickCapture={timer.restart}
      onTouchStart={reportTouch}
    >
      <ActivityContext value={timer.restart}>{children}</ActivityContext>
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
