import type { AxiosInstance } from 'axios';

import { configuration } from '@core/config/configuration';
import { withinSignIn } from '@core/session/generations';
import { dispatchAction, readState } from '@core/store/holder';
import type { TokenRefreshResponse } from '@core/store/member';
import { BASE_RESOURCE_NAME } from '@core/store/resourceNames';
import { setRefreshTokenFailed, setRefreshTokens } from '@core/store/userSlice';

interface Refresh {
  stillSignedIn: () => boolean;
  renewed: Promise<boolean>;
}

/** Everybody waits for this one, so it may not wait for ever itself. */
const timeLimit = 30_000;

let underWay: Refresh | undefined;
let finished = { count: 0, renewed: false };

/** Nothing when the server refuses, can't be reached or answers without an access token. */
const askForTokens = async (
  client: AxiosInstance,
  link: string,
): Promise<TokenRefreshResponse | undefined> => {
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
        timeout: timeLimit,
      },
    );
    return data?.access_token ? data : undefined;
  } catch {
    return undefined;
  }
};

const refresh = async (client: AxiosInstance, stillSignedIn: () => boolean): Promise<boolean> => {
  const link = readState().base.resources.find(
    ({ feature }) => feature === BASE_RESOURCE_NAME.NEMBRA_ACCESS_TOKEN,
  )?.link;
  if (!link) return false;

  const response = await askForTokens(client, link);
  if (!stillSignedIn()) return false;

  finished = { count: finished.count + 1, renewed: !!response };
  dispatchAction(
    response ? setRefreshTokens({ response }) : setRefreshTokenFailed({ tokenRefreshFailed: true }),
  );
  return finished.renewed;
};

const begin = (client: AxiosInstance): Promise<boolean> => {
  const stillSignedIn = withinSignIn();
  const renewed = refresh(client, stillSignedIn).finally(() => {
    if (underWay === own) underWay = undefined;
  });
  const own: Refresh = { stillSignedIn, renewed };
  underWay = own;
  return renewed;
};

/**
 * Call it when a request is sent with the member's tokens. Should the server refuse them, what it returns
 * says whether the request is worth repeating: it waits for the refresh that is under way, counts one that
 * has ended since the request was sent, and only else starts its own.
 */
export const withinTokens = (client: AxiosInstance): (() => Promise<boolean>) => {
  const stillSignedIn = withinSignIn();
  const finishedBefore = finished.count;

  return async () => {
    if (!stillSignedIn()) return false;
    if (underWay?.stillSignedIn()) return underWay.renewed;
    return finished.count > finishedBefore ? finished.renewed : begin(client);
  };
};
