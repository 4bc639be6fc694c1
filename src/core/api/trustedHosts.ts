import { configuration } from '@core/config/configuration';
import { API_BASE_URL, API_URL, SANDBOX_API_URL } from '@core/config/constants';
import { readState } from '@core/store/holder';

const parse = (address: string): URL | undefined => {
  try {
    return new URL(address);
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

const isOurs = (host: string) =>
  [API_BASE_URL, API_URL, SANDBOX_API_URL, ...readState().base.resources.map(({ link }) => link)].some(
    (address) => parse(address)?.hostname === host,
  );

const isSafeScheme = (protocol: string) =>
  protocol === 'https:' || (protocol === 'http:' && configuration.API_ENVIRONMENT === 'LOCAL');

/** Links come from documents and may lead anywhere; the member's tokens only go where the API lives. */
export const mayCarryTokens = (address: string): boolean => {
  const target = parse(address);
  return !!target && isSafeScheme(target.protocol) && (isOurs(target.hostname) || isListed(target.hostname));
};
