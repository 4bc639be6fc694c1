export interface Cookie {
  name: string;
  value: string;
  /** The host that it belongs to; a port behind it counts for nothing, as with all cookies. */
  domain: string;
  path: string;
  secure: boolean;
}

export const withoutPort = (host: string): string => host.replace(/:\d+$/, '');
