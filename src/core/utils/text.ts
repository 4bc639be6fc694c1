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
