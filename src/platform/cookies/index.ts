import CookieManager from '@preeternal/react-native-cookie-manager';

import { configuration } from '@platform/configuration';

import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

const { API_ENVIRONMENT, API_BASE_URL } = configuration;

/** Web views send no `Secure` cookie to a sandbox without TLS. */
const isSentOverHttp = API_ENVIRONMENT === 'LOCAL' && API_BASE_URL.startsWith('http:');

/** Resolves once the cookie is in the store shared with the app's web views. */
export async function setCookie(url: string, cookie: Cookie): Promise<void> {
  await CookieManager.set(isSentOverHttp ? url.replace(/^https:/, 'http:') : url, {
    ...cookie,
    domain: withoutPort(cookie.domain),
    secure: cookie.secure && !isSentOverHttp,
  });
}

/** Clears all cookies, including those of web views. */
export async function clearCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}
