import { isAxiosError, type AxiosInstance } from 'axios';

import { createSignInGuard } from '@core/session/generations';
import type { TokenRefreshResponse } from '@core/store/member';
import { BASE_RESOURCE_NAME } from '@core/store/resourceNames';
import { dispatchAction, readState } from '@core/store/storeRef';
import { setRefreshTokenFailed, setRefreshTokens } from '@core/store/userSlice';
import { configuration } from '@platform/configuration';

interface Refresh {
  stillSignedIn: () => boolean;
  renewed: Promise<boolean>;
}

/** Other requests wait for the refresh, so it needs a timeout. */
const refreshTimeoutMs = 30_000;

let inFlight: Refresh | undefined;
/** The last refresh that succeeded or ended the session. */
let finished = { count: 0, renewed: false };

/** The service is overloaded, or a gateway can't reach it. Some gateways have statuses of their own, such as 521. */
const isOutage = (failure: unknown): boolean => {
  if (!isAxiosError(failure)) return false;
  const status = failure.response?.status;
  return !status || status === 429 || status > 500;
};

const requestTokens = async (
  client: AxiosInstance,
  link: string,
): Promise<TokenRefreshResponse | 'refused' | 'unavailable'> => {
  try {
    const { data } = await client.post<TokenRefreshResponse | undefined>(
      link,
      {
        client_id: configuration.CLIENT_ID,
        grant_type: 'refresh_token',
        refresh_token: readState().user.tokens.refreshToken,
      },
      {
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          Authorization: null,
          id_token: null,
        },
        timeout: refreshTimeoutMs,
      },
    );
    return data?.access_token ? data : 'refused';
  } catch (failure) {
    return isOutage(failure) ? 'unavailable' : 'refused';
  }
};

const refresh = async (client: AxiosInstance, stillSignedIn: () => boolean): Promise<boolean> => {
  const link = readState().base.resources.find(
    ({ feature }) => feature === BASE_RESOURCE_NAME.NEMBRA_ACCESS_TOKEN,
  )?.link;
  if (!link) return false;

  const response = await requestTokens(client, link);
  // After an outage, the refresh token may still be valid: keep the session, and let the next request try again.
  if (response === 'unavailable' || !stillSignedIn()) return false;

  const renewed = response !== 'refused';
  finished = { count: finished.count + 1, renewed };
  dispatchAction(
    renewed ? setRefreshTokens({ response }) : setRefreshTokenFailed({ tokenRefreshFailed: true }),
  );
  return renewed;
};

const startRefresh = (client: AxiosInstance): Promise<boolean> => {
  const stillSignedIn = createSignInGuard();
  const renewed = refresh(client, stillSignedIn).finally(() => {
    if (inFlight === attempt) inFlight = undefined;
  });
  const attempt: Refresh = { stillSignedIn, renewed };
  inFlight = attempt;
  return renewed;
};

/**
 * Call when sending an authenticated request. After a 401, the returned function resolves to whether to
 * retry. It joins an in-flight refresh, or reuses the result of one that finished after the request was sent,
 * and otherwise starts a new one.
 */
export const prepareTokenRefresh = (client: AxiosInstance): (() => Promise<boolean>) => {
  const stillSignedIn = createSignInGuard();
  const finishedBefore = finished.count;

  return async () => {
    if (!stillSignedIn()) return false;
    if (inFlight?.stillSignedIn()) return inFlight.renewed;
    return finished.count > finishedBefore ? finished.renewed : startRefresh(client);
  };
};
