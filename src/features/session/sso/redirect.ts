import { API_BASE_URL } from '@core/config/constants';
import { isSecureUrl, parseUrl } from '@core/config/webUrls';
import { tryDecodeURIComponent } from '@core/utils/urls';

const redirectParam = '&goto=';

export const isRedirectUrl = (url: string): boolean => url.includes(redirectParam);

/** The URL that a sign-on page redirects to. */
export function getRedirectUrl(url: string): string | undefined {
  const encoded = url.split(redirectParam)[1];
  return encoded ? tryDecodeURIComponent(encoded) : undefined;
}

/** Redirect URLs are untrusted input: only send the token to the original host or the API host. */
export function canSendCredentials(url: string, initialUrl: string): boolean {
  return (
    isSecureUrl(url) &&
    [initialUrl, API_BASE_URL].some((known) => parseUrl(known)?.host === parseUrl(url)?.host)
  );
}
