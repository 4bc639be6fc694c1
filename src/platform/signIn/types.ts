export interface SignInSettings {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  clientId: string;
  scopes: readonly string[];
  additionalParameters: Readonly<Record<string, string>>;
  /** Ties the ID token to this request. */
  usesNonce: boolean;
  allowsPlainHttp: boolean;
}

/** A system browser that shows the sign-in pages, apart from the application. */
export interface BrowserSession {
  /** Ends with the address that the sign-in service sends the browser back to; fails when the member leaves. */
  visit: (address: string, state: string) => Promise<string>;
  close: () => void;
}
