import type { UnknownAction } from '@reduxjs/toolkit';

import { onLogin, trackErrorEvent } from '@core/analytics/analytics';
import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { commonApi } from '@core/api/commonApi';
import { launchNembraEndpoint } from '@core/api/signIn';
import { analyticsUserContext } from '@core/store/contextSelectors';
import type { CoreState } from '@core/store/coreState';
import {
  login,
  loginCancelled,
  loginError,
  loginSuccess,
  logOutSuccess,
  markUserLoggedOutFromInactivity,
} from '@core/store/userSlice';
import { decodeJwtToken } from '@core/utils/text';
import { configuration } from '@platform/configuration';
import { clearCookies } from '@platform/cookies';
import { i18n } from '@resources/i18n';

import { applyHome, type MemberHome } from './applyHome';
import { homeApi } from './homeApi';

export interface SignInRequest {
  authUrl: string;
  tokenUrl: string;
  homeUrl: string;
  isUsingSandbox: boolean;
}

export interface SignOutRequest {
  revokeTokenUrl: string;
  accessToken: string;
  username: string;
  fromInactivity: boolean;
}

/** After this timeout the member is signed out locally, even if the server hasn't responded. */
const revokeTimeLimit = 10_000;

export const userApi = commonApi('userApi').injectEndpoints({
  endpoints: (build) => ({
    login: build.mutation<MemberHome, SignInRequest>({
      async queryFn({ authUrl, tokenUrl, homeUrl, isUsingSandbox }, { dispatch, getState }) {
        const errorMessage = i18n.t('screens.login.error.somethingWentWrong');
        // Also clears the "signed out" toast, which would hide an error from this sign-in.
        dispatch(login());
        // Members close the app without signing out, and Android's web views then keep even session cookies.
        void clearCookies();
        const fail = (reset: UnknownAction, error: unknown) => {
          dispatch(reset);
          AppMonitoringUtils.endSession();
          trackErrorEvent(error);
          return { error: { message: errorMessage } };
        };
        try {
          const tokens = await launchNembraEndpoint(authUrl, tokenUrl, isUsingSandbox);
          const claims = decodeJwtToken(tokens.idToken);
          if (!claims) throw new Error('The ID token has no payload.');

          const memberId = claims.quillonMID ?? claims.quillonDependentMID;
          if (memberId) AppMonitoringUtils.identifyUser(memberId);
          dispatch(loginSuccess({ tokens, username: claims.userName ?? '' }));

          const home = dispatch(
            homeApi.endpoints.getHome.initiate(homeUrl, { forceRefetch: true, subscribe: false }),
          );
          const { data } = await home;
          // Otherwise cached data could be served to the next member if their request fails.
          dispatch(homeApi.util.resetApiState());
          const memberHome = applyHome(data);
          if (!memberHome) return fail(loginError({ errorMessage, screen: 'login' }), errorMessage);
          // Before the tabs open, so that their first events identify the member.
          onLogin(analyticsUserContext(getState() as CoreState));
          return { data: memberHome };
        } catch (error) {
          return fail(loginCancelled(), error);
        }
      },
    }),

    logout: build.mutation<null, SignOutRequest>({
      async queryFn(
        { revokeTokenUrl, accessToken, username, fromInactivity },
        { dispatch },
        _options,
        baseQuery,
      ) {
        void clearCookies();
        const { error } = await baseQuery({
          url: revokeTokenUrl,
          method: 'POST',
          body: { token: accessToken, clientID: configuration.CLIENT_ID, username },
          headers: { callRefreshToken: 'false' },
          timeout: revokeTimeLimit,
        });
        if (error) trackErrorEvent(error);

        dispatch(logOutSuccess());
        if (fromInactivity) dispatch(markUserLoggedOutFromInactivity());
        AppMonitoringUtils.endSession();
        return error ? { error } : { data: null };
      },
    }),
  }),
});

export const { useLoginMutation, useLogoutMutation } = userApi;
