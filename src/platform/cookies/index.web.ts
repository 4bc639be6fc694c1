import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/** A page doesn't see the cookies of other paths than its own, so that it must know which it has set. */
const ownCookies = new Map<string, string>();

const write = (name: string, path: string, value: string, attributes = '') => {
  document.cookie = `${name}=${value}; path=${path}; SameSite=Lax${attributes}`;
};

/** The browser takes cookies for this page's own host only; one for another host is left out. */
export async function setCookie(_address: string, cookie: Cookie): Promise<void> {
  const { name, value, domain, path, secure } = cookie;
  if (withoutPort(domain) !== location.hostname) return;
  write(name, path, value, secure && location.protocol === 'https:' ? '; Secure' : '');
  ownCookies.set(name, path);
}

export async function clearCookies(): Promise<void> {
  for (const [name, path] of ownCookies) write(name, path, '', '; Max-Age=0');
  ownCookies.clear();
}
