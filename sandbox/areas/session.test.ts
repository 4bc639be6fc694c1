import { createLocalJWKSet, jwtVerify } from 'jose';

import { createSandbox, type Sandbox } from '../app.ts';
import {
  submitSignInPage,
  authorizationQuery,
  exchangeCode,
  headerSet,
  origin,
  revokeToken,
  send,
  signIn,
  withTokens,
  type FullTokens,
} from '../testing.ts';

const refresh = (sandbox: Sandbox, refresh_token: string) =>
  send(sandbox, '/oauth/token', { grant_type: 'refresh_token', client_id: 'oskel-local', refresh_token });

const readHome = async (sandbox: Sandbox, tokens: FullTokens) =>
  (await send(sandbox, '/api/home', undefined, withTokens(tokens))).status;

const codeFor = async (sandbox: Sandbox, changes = {}) =>
  (await submitSignInPage(sandbox, { member: 'elena' }, changes)).searchParams.get('code') ?? '';

describe('sandbox sign-in', () => {
  it('leads from the base resources to the home document', async () => {
    const sandbox = createSandbox();
    const base = await (await send(sandbox, '/api/baseResources/oskel', undefined, headerSet('v3'))).json();
    expect(base._links['nembra-authorization'].href).toBe(`${origin}/oauth/authorize`);

    const url = await submitSignInPage(sandbox, { member: 'elena' });
    expect(url.searchParams.get('state')).toBe('state-1');
    const tokens: FullTokens = await (await exchangeCode(sandbox, url.searchParams.get('code') ?? '')).json();
    const home = await (await send(sandbox, base._links.home.href, undefined, withTokens(tokens))).json();
    expect(home).toMatchObject({ memberName: 'ELENA', planState: 'QV1' });
    expect(home.otherPlans[0]._links.home.href).toBe(home._links.self.href);
  });

  it('signs the ID token with the published key and includes the nonce', async () => {
    const sandbox = createSandbox();
    const { id_token } = await signIn(sandbox, 'elena');
    const keys = createLocalJWKSet(await (await send(sandbox, '/oauth/jwks')).json());
    const { payload } = await jwtVerify(id_token, keys, { issuer: origin, audience: 'oskel-local' });
    expect(payload).toMatchObject({ nonce: 'nonce-1', userName: 'elena', quillonMID: '400218637' });
  });

  it('redirects with access_denied when the member cancels', async () => {
    const url = await submitSignInPage(createSandbox(), { cancel: 'yes' });
    expect(Object.fromEntries(url.searchParams)).toMatchObject({
      error: 'access_denied',
      state: 'state-1',
    });
  });

  it.each([
    ['without PKCE', { code_challenge_method: 'plain' }, 'invalid_request'],
    ['without the openid scope', { scope: 'profile' }, 'invalid_scope'],
    ['for the implicit flow', { response_type: 'token' }, 'unsupported_response_type'],
  ])('redirects a request %s back with an error', async (_, changes, error) => {
    const query = new URLSearchParams({ ...authorizationQuery, ...changes });
    const response = await send(createSandbox(), `/oauth/authorize?${query}`);
    expect(new URL(response.headers.get('Location') ?? '').searchParams.get('error')).toBe(error);
  });

  it.each([
    ['client', { client_id: 'stranger' }],
    ['redirect URI', { redirect_uri: 'https://elsewhere.example/nembra_auth/callback' }],
  ])('does not redirect for an unknown %s', async (_, changes) => {
    const query = new URLSearchParams({ ...authorizationQuery, ...changes });
    const response = await send(createSandbox(), `/oauth/authorize?${query}`);
    expect(response.status).toBe(400);
    expect(response.headers.get('Location')).toBeNull();
  });

  it.each([
    ['verifier', { code_verifier: 'another-verifier' }],
    ['redirect URI', { redirect_uri: 'velorinqvoskel://app/nembra_auth/callback' }],
  ])('rejects and consumes a code sent with a different %s', async (_, changes) => {
    const sandbox = createSandbox();
    const code = await codeFor(sandbox);
    expect((await exchangeCode(sandbox, code, changes)).status).toBe(400);
    expect(await (await exchangeCode(sandbox, code)).json()).toMatchObject({ error: 'invalid_grant' });
  });

  it('expires a code after one minute', async () => {
    let now = 1_700_000_000_000;
    const sandbox = createSandbox({ now: () => now });
    const code = await codeFor(sandbox);
    now += 60_000;
    expect((await exchangeCode(sandbox, code)).status).toBe(400);
  });
});

describe('sandbox tokens', () => {
  it('expire, and a refresh token renews them once', async () => {
    let now = 1_700_000_000_000;
    const sandbox = createSandbox({ now: () => now });
    const tokens = await signIn(sandbox, 'elena');
    now += tokens.expires_in * 1000;
    expect(await readHome(sandbox, tokens)).toBe(401);

    const renewed: FullTokens = await (await refresh(sandbox, tokens.refresh_token)).json();
    expect(await readHome(sandbox, renewed)).toBe(200);
    expect((await refresh(sandbox, tokens.refresh_token)).status).toBe(400);
    expect((await refresh(sandbox, renewed.refresh_token)).status).toBe(200);
  });

  it('refresh only the access token when rotation is off', async () => {
    const sandbox = createSandbox();
    const tokens = await signIn(sandbox, 'elena');
    sandbox.control.setTokens({ rotation: false });
    const renewed: Partial<FullTokens> = await (await refresh(sandbox, tokens.refresh_token)).json();
    expect(renewed).not.toHaveProperty('refresh_token');
    expect(await readHome(sandbox, { ...tokens, ...renewed })).toBe(200);
  });

  it('are all invalidated by revocation, including the refresh token', async () => {
    const sandbox = createSandbox();
    const tokens = await signIn(sandbox, 'elena');
    expect((await revokeToken(sandbox, tokens.access_token)).status).toBe(200);
    expect(await readHome(sandbox, tokens)).toBe(401);
    expect((await refresh(sandbox, tokens.refresh_token)).status).toBe(400);
  });
});
