import { withoutPort, type Cookie } from './types';

export type { Cookie } from './types';

/**
 * The cookies that the app has set: maps the text that removes each to the text that sets it. `document.cookie` doesn't
 * list cookies for other paths.
 */
const cookies = new Map<string, string>();

const write = (texts: Iterable<string>) => {
  for (const text of texts) document.cookie = text;
};

/** Browsers only accept cookies for the current host or a parent domain; other cookies are skipped. */
export async function setCookie(_url: string, cookie: Cookie): Promise<void> {
  const { name, value, path, secure } = cookie;
  const domain = withoutPort(cookie.domain);
  const isParentDomain = domain.startsWith('.') && `.${location.hostname}`.endsWith(domain);
  if (domain !== location.hostname && !isParentDomain) return;
  const scope = `path=${path}; SameSite=Lax${isParentDomain ? `; domain=${domain}` : ''}`;
  const text = `${name}=${value}; ${scope}${secure && location.protocol === 'https:' ? '; Secure' : ''}`;
  document.cookie = text;
  cookies.set(`${name}=; ${scope}; Max-Age=0`, text);
}

export async function clearCookies(): Promise<void> {
  write(cookies.keys());
  cookies.clear();
}

// Reloading or closing the page ends the session without a sign-out.
addEventListener('pagehide', () => write(cookies.keys()));
// Going back can restore the page, with a partner's page still open in it.
addEventListener('pageshow', () => write(cookies.values()));
