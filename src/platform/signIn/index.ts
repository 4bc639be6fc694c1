import { Platform } from 'react-native';

import type { AuthTokens } from '@core/store/member';

import { openBrowserSession, redirectUrl } from './browserSession';
import { createRequest, parseCallbackUrl, redeemCode, type SignInRequest } from './codeFlow';
import type { SignInSettings } from './types';

export type { SignInSettings } from './types';

const isAllowed = (url: string, allowsPlainHttp: boolean) =>
  url.startsWith('https://') || (allowsPlainHttp && url.startsWith('http://'));

/**
 * Requests that got no response, by endpoint. On Android, a member who leaves the sign-in pages to read a code and comes
 * back through the app's icon cancels the sign-in, but its pages stay open. The next attempt only brings them to the
 * front, so it has to expect the response to the first request. If the process has ended since, it opens new pages (see
 * scripts/patchLibraries.mjs).
 */
const unfinished = new Map<string, SignInRequest>();

/**
 * Signs a member in through the system browser (authorization code flow with PKCE). Rejects if the member
 * cancels or the response doesn't match this request.
 */
export async function authorize(settings: SignInSettings): Promise<AuthTokens> {
  const { authorizationEndpoint, tokenEndpoint, allowsPlainHttp } = settings;
  if (![authorizationEndpoint, tokenEndpoint].every((url) => isAllowed(url, allowsPlainHttp))) {
    throw new Error('The sign-in service has no secure URL.');
  }
  const browser = openBrowserSession();
  try {
    const request = unfinished.get(authorizationEndpoint) ?? (await createRequest(settings, redirectUrl));
    if (Platform.OS === 'android') unfinished.set(authorizationEndpoint, request);
    const callbackUrl = await browser.visit(request.url, request.state);
    unfinished.delete(authorizationEndpoint);
    return await redeemCode(settings, request, parseCallbackUrl(callbackUrl, request.state));
  } finally {
    browser.close();
  }
}
