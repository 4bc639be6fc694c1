import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/** What to write to remove each cookie that we set: `document.cookie` doesn't list those for other paths. */
const removals = new Set<string>();

/** Browsers only accept cookies for the current host or a parent domain; other cookies are skipped. */
export async function setCookie(_url: string, cookie: Cookie): Promise<void> {
  const { name, value, path, secure } = cookie;
  const domain = withoutPort(cookie.domain);
  const isParentDomain = domain.startsWith('.') && `.${location.hostname}`.endsWith(domain);
  if (domain !== location.hostname && !isParentDomain) return;
  const scope = `path=${path}; SameSite=Lax${isParentDomain ? `; domain=${domain}` : ''}`;
  document.cookie = `${name}=${value}; ${scope}${secure && location.protocol === 'https:' ? '; Secure' : ''}`;
  removals.add(`${name}=; ${scope}; Max-Age=0`);
}

export async function clearCookies(): Promise<void> {
  for (const removal of removals) document.cookie = removal;
  removals.clear();
}

// A member who reloads or closes the page doesn't sign out.
addEventListener('pagehide', clearCookies);
