/** The ID token claims that the app uses. */
export interface IdTokenClaims {
  quillonMID?: string;
  quillonDependentMID?: string;
  userName?: string;
  quillonSsoTokenClaim?: string;
}

/** Accepts standard and URL-safe Base64. Returns no value for missing or empty input. */
export function decodeBase64toUtf8String(text?: string): string | undefined {
  if (!text) return undefined;
  const binary = atob(text.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, ''));
  // A plain loop: a mailbox search decodes a thousand bodies, and `Uint8Array.from` is many times slower.
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < binary.length; index += 1) bytes[index] = binary.charCodeAt(index);
  return new TextDecoder().decode(bytes);
}

/** Null if the text isn't valid Base64, so that one damaged entry doesn't take its screen down. */
export function tryDecodeBase64(text?: string): string | null {
  try {
    return decodeBase64toUtf8String(text) ?? '';
  } catch {
    return null;
  }
}

/** Decodes the claims without verifying the signature; throws if the payload is not JSON. */
export function decodeJwtToken(token: string): IdTokenClaims | undefined {
  const payload = decodeBase64toUtf8String(token.split('.')[1]);
  return payload === undefined ? undefined : (JSON.parse(payload) as IdTokenClaims);
}

/** Capitalizes each word of a name: "ANA O'NEIL-LEE" becomes "Ana O'Neil-Lee", and "J'S CLINIC" "J's Clinic". */
export const capitalizeFirstLetter = (text: string): string =>
  text.toLowerCase().replace(/(^|[\s-])(\S['’](?=\S\S))?\S/g, (start) => start.toUpperCase());

export const slugify = (text: string): string => text.toLowerCase().replace(/[_ ]/g, '-');

/** Placeholder text of the given length, shown while loading. */
export const placeholderStringGenerator = ({ length }: { length: number }): string => 'a'.repeat(length);

/** Keeps each delimiter as a separate segment, so it can be styled differently. */
export const splitTextKeepDelimiter = (text: string, delimiter: string): string[] =>
  text
    .split(delimiter)
    .flatMap((piece, index) => (index === 0 ? [piece] : [delimiter, piece]))
    .filter((piece) => piece !== '');

const asText = (item: unknown): string => {
  if (typeof item === 'number') return String(item);
  return typeof item === 'string' ? item.trim() : '';
};

/** Joins the parts, skipping missing and empty ones. */
export const combineStrings = (parts: readonly unknown[] | null | undefined, separator = ' '): string =>
  Array.isArray(parts)
    ? parts
        .map(asText)
        .filter((text) => text !== '')
        .join(separator)
    : '';

/** Lets a long address wrap after the "@" rather than within a word. */
export const wrappableEmail = (email: string): string => email.replace('@', '@\u200b');

export const digitsOnly = (text: string): string => text.replace(/\D/g, '');
