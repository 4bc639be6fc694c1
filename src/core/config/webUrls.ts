import { configuration } from '@platform/configuration';

type MaybeUrl = string | null | undefined;

const isLocal = () => configuration.API_ENVIRONMENT === 'LOCAL';

export function parseUrl(url: MaybeUrl): URL | undefined {
  try {
    return new URL(url ?? '');
  } catch {
    return undefined;
  }
}

export const isWebUrl = (url: MaybeUrl): url is string => /^https?:$/.test(parseUrl(url)?.protocol ?? '');

/** https, or http in the local environment. Required wherever a token or cookie is sent. */
export const isSecureUrl = (url: MaybeUrl): url is string =>
  isLocal() ? isWebUrl(url) : parseUrl(url)?.protocol === 'https:';

/** In the local environment the sandbox stands in for every site under the reserved `.example` domain. */
export const resolveExampleUrl = (url: string): string =>
  isLocal()
    ? url.replace(/^https?:\/\/([^/?#]+\.example)(?=[/?#]|$)/, `${configuration.API_BASE_URL}/site/$1`)
    : url;
