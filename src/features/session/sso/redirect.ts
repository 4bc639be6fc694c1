import { configuration } from '@core/config/configuration';
import { API_BASE_URL } from '@core/config/constants';

const redirectParam = '&goto=';

export const isRedirectUrl = (url: string): boolean => url.includes(redirectParam);

/** The URL that a sign-on page redirects to. */
export function getRedirectUrl(url: string): string | undefined {
  const encoded = url.split(redirectParam)[1];
  if (!encoded) return undefined;
  try {
    return decodeURIComponent(encoded);
  } catch {
    return undefined;
  }
}

const parse = (url: string) => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

/** Redirect URLs are untrusted input: only send the token to the original host or the API host. */
export function canSendCredentials(url: string, initialUrl: string): boolean {
  const target = parse(url);
  if (!target) return false;
  const isSecure =
    target.protocol === 'https:' ||
    (target.protocol === 'http:' && configuration.API_ENVIRONMENT === 'LOCAL');
  return isSecure && [initialUrl, API_BASE_URL].some((known) => parse(known)?.host === target.host);
}
