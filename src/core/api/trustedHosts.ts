import { configuration } from '@core/config/configuration';
import { API_BASE_URL, API_URL, SANDBOX_API_URL } from '@core/config/constants';
import { readState } from '@core/store/storeRef';

const parse = (url: string): URL | undefined => {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
};

const listedHosts = (configuration.API_TRUSTED_HOSTS ?? '')
  .split(',')
  .map((host) => host.trim().toLowerCase())
  .filter(Boolean);

const isListed = (host: string) =>
  listedHosts.some((listed) => (listed.startsWith('.') ? host.endsWith(listed) : host === listed));

const isOwnHost = (host: string) =>
  [API_BASE_URL, API_URL, SANDBOX_API_URL, ...readState().base.resources.map(({ link }) => link)].some(
    (url) => parse(url)?.hostname === host,
  );

const isSafeScheme = (protocol: string) =>
  protocol === 'https:' || (protocol === 'http:' && configuration.API_ENVIRONMENT === 'LOCAL');

/** Links in responses can point anywhere; only send the member's tokens to trusted API hosts. */
export const isTrustedUrl = (url: string): boolean => {
  const target = parse(url);
  if (!target) return false;
  return isSafeScheme(target.protocol) && (isOwnHost(target.hostname) || isListed(target.hostname));
};
