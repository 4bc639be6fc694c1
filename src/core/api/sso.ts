import { API_BASE_URL, SSO_AUTH_COOKIE } from '@core/config/constants';

import { formattedAppAuthUrl } from './headers';

export const SsoTypes = {
  RxssSso: 'RXSAVINGS',
  ExpressScriptsSso: 'ESI',
  MakePayment: 'MAKEPAYMENT',
  Prime: 'PRIME',
} as const;

export interface SsoRequest {
  url: string;
  /** The form body, as name=value pairs. */
  postObject: string;
  headers: Record<string, string>;
  screenTitle: string;
  /** The member's single sign-on token. */
  authCookie: string;
}

const hostOf = (url: string) => url.split('//')[1]?.split('/')[0] ?? '';

export const buildSsoHeader = (token: string) => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  Cookie: `${SSO_AUTH_COOKIE}=${token}; domain=${API_BASE_URL.split('//')[1]}; path=/am; secure=true;`,
});

/** Not URL-encoded: partners expect the values exactly as they appear in the links. */
export const buildSsoPostObject = (target: string, policyId = '', relayState = ''): string =>
  `x-sso-target=${target}&policyId=${policyId}&RelayState=${relayState}`;

export const getPolicyIdFromUrl = (link: string): string | undefined =>
  link.split('policyId=')[1]?.split('&spEntityID')[0];

export const getCookieDomainName = (url: string): string => hostOf(url.startsWith('/') ? API_BASE_URL : url);

/** For links that end in a policy id and the partner's entity; callers decode the stored link first. */
export const buildSsoObject = (
  link: string,
  token: string,
  target: string,
  screenTitle: string,
  relayState?: string,
): SsoRequest => {
  const [head] = link.split('&policyId=');
  const policyId = getPolicyIdFromUrl(link) ?? '';
  const entity = link.split('&spEntityID=')[1] ?? '';
  return {
    url: formattedAppAuthUrl(`${head}&policyId=${encodeURIComponent(policyId)}&spEntityID=${entity}`),
    postObject: buildSsoPostObject(target, policyId, relayState),
    headers: buildSsoHeader(token),
    screenTitle,
    authCookie: token,
  };
};
