import CookieManager from '@preeternal/react-native-cookie-manager';

import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/** Ends when the cookie is in the store that the application's web views read. */
export async function setCookie(address: string, cookie: Cookie): Promise<void> {
  await CookieManager.set(address, { ...cookie, domain: withoutPort(cookie.domain) });
}

/** All of them, those of the web views included. */
export async function clearCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}
