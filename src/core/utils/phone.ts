import { digitsOnly } from './text.ts';

/** Anything other than a US number is returned unchanged. */
export function formatPhoneNumber<T>(value: T): T | string {
  const digits = digitsOnly(String(value));
  const [, country, area, exchange, line] = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec(digits) ?? [];
  if (!line) return value;
  return `${country ? '1-' : ''}${area}-${exchange}-${line}`;
}
