import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/** `document.cookie` hides cookies scoped to other paths, so track the ones we set. */
const ownCookies = new Map<string, string>();

const write = (name: string, path: string, value: string, attributes = '') => {
  document.cookie = `${name}=${value}; path=${path}; SameSite=Lax${attributes}`;
};

/** Browsers only accept cookies for the current host; cookies for other hosts are skipped. */
export async function setCookie(_url: string, cookie: Cookie): Promise<void> {
  const { name, value, domain, path, secure } = cookie;
  if (withoutPort(domain) !== location.hostname) return;
  write(name, path, value, secure && location.protocol === 'https:' ? '; Secure' : '');
  ownCookies.set(name, path);
}

export async function clearCookies(): Promise<void> {
  for (const [name, path] of ownCookies) write(name, path, '', '; Max-Age=0');
  ownCookies.clear();
}
