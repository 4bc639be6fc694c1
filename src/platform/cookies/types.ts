export interface Cookie {
  name: string;
  value: string;
  /** The cookie's host, or a parent domain with a leading dot. Any port is ignored, since cookies aren't scoped by port. */
  domain: string;
  path: string;
  secure: boolean;
}

export const withoutPort = (host: string): string => host.replace(/:\d+$/, '');
