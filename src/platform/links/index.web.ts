import type { Place } from './types';

/** A browser doesn't say which addresses it can hand on. */
export const canOpen = (_address: string): Promise<boolean> => Promise.resolve(true);

/** The session lives in this page's memory, so the page itself never navigates away. */
export function open(address: string): Promise<unknown> {
  const link = Object.assign(document.createElement('a'), { href: address, rel: 'noopener noreferrer' });
  if (/^https?:/i.test(address)) link.target = '_blank';
  link.click();
  return Promise.resolve(true);
}

/** A page can't open the browser's settings. */
export const openSettings = (): Promise<void> => Promise.resolve();

export const phoneAddress = (digits: string): string => `tel:${digits}`;

/** There is no map application to hand the address to. */
export const directionsAddress = (_encodedAddress: string, _place: Place): string | undefined => undefined;
