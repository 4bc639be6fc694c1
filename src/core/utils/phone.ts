import { digitsOnly } from './text.ts';

/** A number from abroad, which begins with another country code or with a 0, is returned unchanged. */
export function formatPhoneNumber<T>(value: T): T | string {
  const digits = String(value).replace(/[^\d+]/g, '');
  const [, country, area, exchange, line] = /^(?:\+?(1))?([1-9]\d{2})(\d{3})(\d{4})$/.exec(digits) ?? [];
  if (!line) return value;
  return `${country ? '1-' : ''}${area}-${exchange}-${line}`;
}

/** Whether an entry is a complete US number: its area code and its exchange begin with 2 to 9. */
export const isUSNumber = (entry: string): boolean =>
  /^(1-)?([2-9]\d{2}-){2}\d{4}$/.test(formatPhoneNumber(entry));

/**
 * The text of a phone field after an edit. A complete number is formatted without its country code and its extension,
 * and takes no further digits at its end. Other edits of a complete number are kept as they are: replacing the text in
 * a browser moves the caret to the end, where the next key press would change the wrong digit. The field needs no
 * `maxLength`, which would cut a pasted "(312) 555-0123" before this sees it.
 */
export function editPhoneNumber(text: string, previous: string): string {
  const isSeparatorDeleted = text.length === previous.length - 1 && digitsOnly(text) === digitsOnly(previous);
  if (isSeparatorDeleted) return text;
  const withoutExtension = text.replace(/(\d)\D*[a-z#,;].*/i, '$1');
  const number = [text, withoutExtension].find(isUSNumber);
  const edited = number ? formatPhoneNumber(number).replace(/^1-/, '') : text;
  return isUSNumber(previous) && edited.startsWith(previous) ? previous : edited;
}
