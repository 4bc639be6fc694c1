import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';

import { onLogout } from '@core/analytics/analytics';
import { identifyFlagContext } from '@core/analytics/featureFlags';
import { useFeedbackManager } from '@core/analytics/feedback';
import { baseResourcesApi } from '@core/api/baseResourcesApi';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { closeChat } from '@core/session/chat';
import { resetMemberData } from '@core/session/memberData';
import { isUserIdleSelector } from '@core/store/appSelectors';
import { analyticsUserContext, launchDarklyDeviceContext } from '@core/store/contextSelectors';
import type { CoreState } from '@core/store/coreState';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { BASE_RESOURCE_NAME } from '@core/store/resourceNames';
import {
  homeApiSuccessfulSelector,
  userAccessTokenSelector,
  userNameSelector,
} from '@core/store/userSelectors';
import { hideToast } from '@ui/components/showToast';

import { useLogoutMutation, userApi } from './userApi';

/** Several screens use this hook at once; concurrent calls share the in-flight sign-out. */
let pendingSignOut: Promise<void> | null = null;

/** Whether the tabs may open. A session that is ending keeps its data until the server has responded. */
export const isSignedInSelector = (state: CoreState): boolean =>
  !pendingSignOut && homeApiSuccessfulSelector(state);

export function useLogout() {
  const dispatch = useAppDispatch();
  const store = useStore<CoreState>();
  const isIdle = useAppSelector(isUserIdleSelector);
  const revokeTokenUrl = useUserResourceLink(BASE_RESOURCE_NAME.NEMBRA_REVOKE_TOKEN) ?? '';
  const { endFeedbackSession } = useFeedbackManager();
  const [revoke] = useLogoutMutation();

  const clearOutAppData = useCallback(
    (leaving = analyticsUserContext(store.getState())) => {
      dispatch(baseResourcesApi.util.resetApiState());
      dispatch(userApi.util.resetApiState());
      resetMemberData();
      onLogout(leaving);
      // Otherwise the feature flag client keeps fetching flags for the signed-out member.
      void identifyFlagContext(launchDarklyDeviceContext);
    },
    [dispatch, store],
  );

  const logUserOut = useCallback(() => {
    const signOut = async () => {
      const state = store.getState();
      const leaving = analyticsUserContext(state);
      hideToast();
      closeChat();
      await revoke({
        revokeTokenUrl,
        accessToken: userAccessTokenSelector(state),
        username: userNameSelector(state),
        fromInactivity: isUserIdleSelector(state),
      });
      endFeedbackSession();
      // Until the server has responded, the member can use the app and start another chat.
      closeChat();
      clearOutAppData(leaving);
    };
    pendingSignOut ??= signOut().finally(() => {
      pendingSignOut = null;
    });
    return pendingSignOut;
  }, [clearOutAppData, endFeedbackSession, revoke, revokeTokenUrl, store]);

  useEffect(() => {
    if (isIdle) void logUserOut();
  }, [isIdle, logUserOut]);

  return { logUserOut, clearOutAppData };
}
