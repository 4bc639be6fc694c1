import { digitsOnly } from './text.ts';

/** Anything other than a US number is returned unchanged. */
export function formatPhoneNumber<T>(value: T): T | string {
  const digits = digitsOnly(String(value));
  const [, country, area, exchange, line] = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec(digits) ?? [];
  if (!line) return value;
  return `${country ? '1-' : ''}${area}-${exchange}-${line}`;
}

/**
 * The text of a phone field after an edit. A complete number is formatted without its country code, and takes no
 * further digits at its end. Other edits of a complete number are kept as they are: replacing the text in a browser
 * moves the caret to the end, where the next key press would change the wrong digit. The field needs no `maxLength`,
 * which would cut a pasted "(312) 555-0123" before this sees it.
 */
export function editPhoneNumber(text: string, previous: string): string {
  const isSeparatorDeleted = text.length === previous.length - 1 && digitsOnly(text) === digitsOnly(previous);
  if (isSeparatorDeleted) return text;
  const edited = formatPhoneNumber(text).replace(/^1-(?=\d{3}-\d{3}-\d{4}$)/, '');
  const isComplete = digitsOnly(previous).length === 10;
  return isComplete && edited.startsWith(previous) ? previous : edited;
}
