import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { SSO_AUTH_COOKIE } from '@core/config/constants';
import { isSecureUrl } from '@core/config/webUrls';
import { tryDecodeURIComponent } from '@core/utils/urls';
import { setCookie } from '@platform/cookies';

/** The link names the web portal; the app has its own variant. */
export const portalUrlOf = (link: string | null): string => (link ?? '').replace('ovrin', 'oskel');

/** The parent domain, so that the portal's sibling hosts get the cookie too. */
export function cookieDomainOf(hostname: string): string {
  const hasParentDomain = hostname.split('.').length > 2 && !/^[\d.]+$/.test(hostname);
  return hasParentDomain ? hostname.slice(hostname.indexOf('.')) : hostname;
}

function decodeToken(token: string): string {
  const decoded = tryDecodeURIComponent(token);
  if (decoded === undefined) AppMonitoringUtils.logError('Error decoding payments sso token', -1);
  return decoded ?? '';
}

/** Stores the cookie that signs the member in to the portal. Rejects for a URL that must not get the token. */
export async function storePaymentCookie(url: string, token: string): Promise<void> {
  const { hostname } = new URL(url);
  if (!isSecureUrl(url)) throw new Error('The payment URL is not secure.');
  await setCookie(url, {
    name: SSO_AUTH_COOKIE,
    value: decodeToken(token),
    domain: cookieDomainOf(hostname),
    path: '/',
    secure: true,
  });
}
