import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomBytes } from 'expo-crypto';

import type { AuthTokens } from '@core/store/member';

import type { SignInSettings } from './types';

/** A pending authorization request, with the secrets used to verify its response. */
export interface SignInRequest {
  url: string;
  redirectUrl: string;
  state: string;
  codeVerifier: string;
  nonce?: string;
}

const toBase64Url = (base64: string) => base64.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

const randomString = () => toBase64Url(btoa(String.fromCharCode(...getRandomBytes(32))));

export async function createRequest(settings: SignInSettings, redirectUrl: string): Promise<SignInRequest> {
  const [state, codeVerifier] = [randomString(), randomString()];
  const nonce = settings.usesNonce ? randomString() : undefined;
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, codeVerifier, {
    encoding: CryptoEncoding.BASE64,
  });
  const url = new URL(settings.authorizationEndpoint);
  const parameters = {
    ...settings.additionalParameters,
    response_type: 'code',
    client_id: settings.clientId,
    redirect_uri: redirectUrl,
    scope: settings.scopes.join(' '),
    state,
    code_challenge: toBase64Url(digest),
    code_challenge_method: 'S256',
    ...(nonce && { nonce }),
  };
  for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, value);
  return { url: url.href, redirectUrl, state, codeVerifier, nonce };
}

interface AuthorizationResponse {
  code: string;
  others: Record<string, string>;
}

/** Extracts the authorization code from the callback URL. */
export function parseCallbackUrl(callbackUrl: string, expectedState: string): AuthorizationResponse {
  const { code, state, error, error_description, ...others } = Object.fromEntries(
    new URL(callbackUrl).searchParams,
  );
  if (state !== expectedState) throw new Error('The response belongs to another sign-in.');
  if (error) throw new Error(error_description || error);
  if (!code) throw new Error('The sign-in service sent no code.');
  return { code, others };
}

interface TokenResponse extends Record<string, unknown> {
  access_token?: string;
  id_token?: string;
  refresh_token?: string;
  token_type?: string;
  scope?: string;
  expires_in?: number;
  error?: string;
  error_description?: string;
}

/** Android has no default request timeout, and the member can't retry sign-in while this is pending. */
const timeLimit = 30_000;

const nonceOf = (idToken: string): unknown => {
  const payload = idToken.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
  return (JSON.parse(atob(payload)) as { nonce?: unknown }).nonce;
};

const stringifyValues = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));

export async function redeemCode(
  { tokenEndpoint, clientId, scopes }: SignInSettings,
  { redirectUrl, codeVerifier, nonce }: SignInRequest,
  { code, others }: AuthorizationResponse,
): Promise<AuthTokens> {
  const response = await fetch(tokenEndpoint, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({
      grant_type: 'authorization_code',
      code,
      redirect_uri: redirectUrl,
      client_id: clientId,
      code_verifier: codeVerifier,
    }).toString(),
    signal: AbortSignal.timeout(timeLimit),
  });
  const body = (await response.json()) as TokenResponse;
  const { access_token, id_token = '', refresh_token = '', token_type, scope, expires_in, ...rest } = body;
  if (!response.ok || !access_token) {
    throw new Error(body.error_description || body.error || 'The sign-in service sent no tokens.');
  }
  if (nonce && nonceOf(id_token) !== nonce) throw new Error('The ID token belongs to another sign-in.');
  return {
    accessToken: access_token,
    accessTokenExpirationDate: expires_in ? new Date(Date.now() + expires_in * 1000).toISOString() : '',
    authorizeAdditionalParameters: others,
    tokenAdditionalParameters: stringifyValues(rest),
    idToken: id_token,
    refreshToken: refresh_token,
    scopes: scope ? scope.split(' ') : [...scopes],
    tokenType: token_type ?? 'Bearer',
  };
}
