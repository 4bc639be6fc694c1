import type { AuthTokens } from '@core/store/member';

import { openBrowserSession, redirectUrl } from './browserSession';
import { createRequest, parseCallbackUrl, redeemCode } from './codeFlow';
import type { SignInSettings } from './types';

export type { SignInSettings } from './types';

const isAllowed = (url: string, allowsPlainHttp: boolean) =>
  url.startsWith('https://') || (allowsPlainHttp && url.startsWith('http://'));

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
    const request = await createRequest(settings, redirectUrl);
    const response = parseCallbackUrl(await browser.visit(request.url, request.state), request.state);
    return await redeemCode(settings, request, response);
  } finally {
    browser.close();
  }
}
