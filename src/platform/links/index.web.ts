import { configuration } from '@platform/configuration';
import type { Position } from '@platform/position/types';

/** Browsers don't expose which apps are installed, and ignore a link to one that isn't. */
export const canOpen = (url: string): Promise<boolean> =>
  Promise.resolve(/^(https?|tel|sms|mailto):/i.test(url));

let isOpening = false;

/** Lets the browser ask before a reload, or closing the page, discards input. Returns a function that ends this. */
export function askBeforeReload(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    // Browsers announce a call or an email in the same way, although the page stays.
    if (!isOpening) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/**
 * The session is held in memory, so never navigate the current page away. A website may handle emails, such as the
 * member's webmail. Calls stay in this tab, because the new one would remain open and empty.
 */
export function open(url: string): Promise<unknown> {
  const link = Object.assign(document.createElement('a'), { href: url, rel: 'noopener noreferrer' });
  if (/^(https?|mailto):/i.test(url)) link.target = '_blank';
  isOpening = true;
  link.click();
  setTimeout(() => (isOpening = false));
  return Promise.resolve(true);
}

/** A web page can't open the browser's settings. */
export const canOpenSettings: boolean = false;

export const openSettings = (): Promise<void> => Promise.resolve();

export const phoneUrl = (digits: string): string => `tel:${digits}`;

/** There is no maps app on web, so this is a web map. Locally, the sandbox stands in for it. */
export const directionsUrl = (encodedAddress: string, _position: Position): string =>
  configuration.API_ENVIRONMENT === 'LOCAL'
    ? `https://maps.example/directions?query=${encodedAddress}`
    : `https://www.openstreetmap.org/search?query=${encodedAddress}`;
