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

/** A system browser session that shows the sign-in pages outside the app. */
export interface BrowserSession {
  /** Resolves with the callback URL; rejects if the member cancels. */
  visit: (url: string, state: string) => Promise<string>;
  close: () => void;
}
