import { configuration } from '@core/config/configuration';
import { API_BASE_URL } from '@core/config/constants';

const mark = '&goto=';

export const isOnTheWay = (address: string): boolean => address.includes(mark);

/** Where a sign-on page sends the browser next. */
export function nextAddress(address: string): string | undefined {
  const encoded = address.split(mark)[1];
  if (!encoded) return undefined;
  try {
    return decodeURIComponent(encoded);
  } catch {
    return undefined;
  }
}

const parse = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** The address comes out of another one, so anybody may have written it: the token only goes where it began. */
export function mayReceiveSignOn(address: string, firstAddress: string): boolean {
  const target = parse(address);
  if (!target) return false;
  const isSecure =
    target.protocol === 'https:' ||
    (target.protocol === 'http:' && configuration.API_ENVIRONMENT === 'LOCAL');
  return isSecure && [firstAddress, API_BASE_URL].some((known) => parse(known)?.host === target.host);
}
