/*
 * Helpers that let tests drive the sandbox's sign-in without a network, by passing requests
 * straight to its fetch function. A sign-in loads the authorization page, posts its form, takes
 * the code from the redirect and exchanges it for tokens, which can then be turned into request
 * headers. The query and the exchange share one client, redirect URI and code verifier, and they
 * have to agree for the flow to succeed.
 */
import { createHash } from 'node:crypto';

import type { TokenRefreshResponse } from '../src/core/store/member';

import type { createSandbox } from './app.ts';

/** The headers the app sends, for tests that call the sandbox directly. */
export const headerSet = (contract = 'new') => ({
  appName: 'test',
  clientId: 'oskel-local',
  Contract: contract,
  Version: '1.0.0',
  'x-Env': 'LOCAL',
  'Accept-Language': 'en',
});

/**
 * Only makes the request URLs absolute; nothing has to listen on this port.
 */
export const origin = 'http://localhost:8787';
export const redirectUri = `${origin}/nembra_auth/callback`;
/**
 * PKCE requires at least 43 characters. The query carries only the hash of this value, and the
 * exchange later sends the value itself.
 */
export const codeVerifier = 'a-verifier-of-more-than-forty-three-characters';

export const authorizationQuery = {
  client_id: 'oskel-local',
  redirect_uri: redirectUri,
  response_type: 'code',
  scope: 'openid profile',
  state: 'state-1',
  nonce: 'nonce-1',
  code_challenge: createHash('sha256').update(codeVerifier).digest('base64url'),
  code_challenge_method: 'S256',
};

type Sandbox = Pick<ReturnType<typeof createSandbox>, 'fetch'>;

/** POSTs the form, or sends a GET if there is none. */
export const send = (sandbox: Sandbox, path: string, form?: Record<string, string>, headers?: HeadersInit) =>
  sandbox.fetch(
    new Request(new URL(path, origin), {
      headers,
      ...(form && { method: 'POST', body: new URLSearchParams(form).toString() }),
    }),
  );

/** Loads and submits the sign-in page. Returns the URL the app would be redirected to. */
export const submitSignInPage = async (sandbox: Sandbox, fields: Record<string, string>, changes = {}) => {
  const query = new URLSearchParams({ ...authorizationQuery, ...changes });
  const page = await (await send(sandbox, `/oauth/authorize?${query}`)).text();
  // The page carries the pending request in a form field that has to be posted back. If the page
  // has none, an empty value is sent.
  const request = /name="request" value="([^"]+)"/.exec(page)?.[1] ?? '';
  const response = await send(sandbox, '/oauth/authorize', { request, ...fields });
  // Without a redirect this is still a valid URL but has no parameters, so a test can check for a
  // missing code without an exception here.
  return new URL(response.headers.get('Location') ?? 'missing:');
};

/**
 * The changes come last, so a test can replace any field, for example to send a wrong verifier.
 */
export const exchangeCode = (sandbox: Sandbox, code: string, changes = {}) =>
  send(sandbox, '/oauth/token', {
    grant_type: 'authorization_code',
    client_id: 'oskel-local',
    redirect_uri: redirectUri,
    code_verifier: codeVerifier,
    code,
    ...changes,
  });

export type FullTokens = Required<TokenRefreshResponse>;

/**
 * Doesn't check the status: after a failed sign-in, the result is whatever JSON the token endpoint
 * returned, despite the type.
 */
export const signIn = async (sandbox: Sandbox, member: string): Promise<FullTokens> => {
  const code = (await submitSignInPage(sandbox, { member })).searchParams.get('code') ?? '';
  return (await exchangeCode(sandbox, code)).json();
};

/**
 * Sends JSON with the app's headers, so it can't go through the form helper.
 */
export const revokeToken = (sandbox: Sandbox, token: string) =>
  sandbox.fetch(
    new Request(`${origin}/oauth/revoke`, {
      method: 'POST',
      headers: headerSet(),
      body: JSON.stringify({ token, clientID: 'oskel-local', username: 'elena' }),
    }),
  );

/**
 * The ID token travels in a header of its own beside the bearer token. Without a contract, the
 * default of the header set applies.
 */
export const withTokens = ({ access_token, id_token }: FullTokens, contract?: string) => ({
  ...headerSet(contract),
  Authorization: `Bearer ${access_token}`,
  id_token,
});
