import CookieManager from '@preeternal/react-native-cookie-manager';

import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/** Resolves once the cookie is in the store shared with the app's web views. */
export async function setCookie(url: string, cookie: Cookie): Promise<void> {
  await CookieManager.set(url, { ...cookie, domain: withoutPort(cookie.domain) });
}

/** Clears all cookies, including those of web views. */
export async function clearCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}
