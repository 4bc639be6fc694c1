import { API_BASE_URL, API_URL, SANDBOX_API_URL } from '@core/config/constants';
import { isSecureUrl, parseUrl } from '@core/config/webUrls';
import { readState } from '@core/store/storeRef';
import { configuration } from '@platform/configuration';

const listedHosts = (configuration.API_TRUSTED_HOSTS ?? '')
  .split(',')
  .map((host) => host.trim().toLowerCase())
  .filter(Boolean);

const isListed = (host: string) =>
  listedHosts.some((listed) => (listed.startsWith('.') ? host.endsWith(listed) : host === listed));

const isOwnHost = (host: string) =>
  [API_BASE_URL, API_URL, SANDBOX_API_URL, ...readState().base.resources.map(({ link }) => link)].some(
    (url) => parseUrl(url)?.hostname === host,
  );

/** Links in responses can point anywhere; only send the member's tokens to trusted API hosts. */
export const isTrustedUrl = (url: string): boolean => {
  const target = parseUrl(url);
  if (!target) return false;
  return isSecureUrl(url) && (isOwnHost(target.hostname) || isListed(target.hostname));
};
