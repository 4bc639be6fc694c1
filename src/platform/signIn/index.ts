import type { AuthTokens } from '@core/store/member';

import { openBrowserSession, redirectUrl } from './browserSession';
import { createRequest, readAnswer, redeemCode } from './codeFlow';
import type { SignInSettings } from './types';

export type { SignInSettings } from './types';

const isAllowed = (address: string, allowsPlainHttp: boolean) =>
  address.startsWith('https://') || (allowsPlainHttp && address.startsWith('http://'));

/**
 * Signs a member in through the system's browser: authorisation code with PKCE. Fails when the member leaves,
 * and when the answer is not the one to this request.
 */
export async function authorize(settings: SignInSettings): Promise<AuthTokens> {
  const { authorizationEndpoint, tokenEndpoint, allowsPlainHttp } = settings;
  if (![authorizationEndpoint, tokenEndpoint].every((address) => isAllowed(address, allowsPlainHttp))) {
    throw new Error('The sign-in service has no secure address.');
  }
  const browser = openBrowserSession();
  try {
    const request = await createRequest(settings, redirectUrl);
    const answer = readAnswer(await browser.visit(request.address, request.state), request.state);
    return await redeemCode(settings, request, answer);
  } finally {
    browser.close();
  }
}
