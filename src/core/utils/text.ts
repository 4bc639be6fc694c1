/** What the application reads of the ID token's payload. */
export interface IdTokenClaims {
  quillonMID?: string;
  quillonDependentMID?: string;
  userName?: string;
  quillonSsoTokenClaim?: string;
}

/** Nothing for an absent or empty text. Takes the standard and the URL-safe alphabet. */
export function decodeBase64toUtf8String(text?: string): string | undefined {
  if (!text) return undefined;
  const binary = atob(text.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, ''));
  return new TextDecoder().decode(Uint8Array.from(binary, (character) => character.charCodeAt(0)));
}

/** Reads the claims without checking the signature; fails when the payload is no JSON. */
export function decodeJwtToken(token: string): IdTokenClaims | undefined {
  const payload = decodeBase64toUtf8String(token.split('.')[1]);
  return payload === undefined ? undefined : (JSON.parse(payload) as IdTokenClaims);
}

export const slugify = (text: string): string => text.toLowerCase().replace(/[_ ]/g, '-');

/** Stands in for a text of that length while the real one loads. */
export const placeholderStringGenerator = ({ length }: { length: number }): string => 'a'.repeat(length);

/** Each occurrence of the delimiter is a piece of its own, so that a screen can set it differently. */
export const splitTextKeepDelimiter = (text: string, delimiter: string): string[] =>
  text
    .split(delimiter)
    .flatMap((piece, index) => (index === 0 ? [piece] : [delimiter, piece]))
    .filter((piece) => piece !== '');

const asText = (item: unknown): string => {
  if (typeof item === 'number') return String(item);
  return typeof item === 'string' ? item.trim() : '';
};

/** Joins what there is of the parts; absent and empty ones leave no gap. */
export const combineStrings = (parts: readonly unknown[] | null | undefined, separator = ' '): string =>
  Array.isArray(parts)
    ? parts
        .map(asText)
        .filter((text) => text !== '')
        .join(separator)
    : '';
