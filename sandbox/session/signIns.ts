import { createHash, randomBytes } from 'node:crypto';

import type { SandboxMember } from '../members/types.ts';
import { remembered, type World } from '../world.ts';

const codeLifetime = 60_000;

export interface AuthorizationRequest {
  clientId: string;
  redirectUri: string;
  scope: string;
  state?: string;
  nonce?: string;
  codeChallenge: string;
}

/** One member's session on one device, from code exchange to revocation. */
export interface SignIn {
  member: SandboxMember;
  clientId: string;
  scope: string;
  nonce?: string;
  /** The cookie value that partner sites read. Valid until the session ends. */
  ssoToken: string;
  /** All ID tokens issued to this session. Requests send one along with the access token. */
  idTokens: Set<string>;
}

export interface TokenSettings {
  accessTokenSeconds: number;
  /** Without rotation, a refresh issues only a new access token, not new ID and refresh tokens. */
  rotation: boolean;
}

const tables = remembered(() => ({
  requests: new Map<string, AuthorizationRequest>(),
  codes: new Map<string, { request: AuthorizationRequest; member: SandboxMember; expiresAt: number }>(),
  accessTokens: new Map<string, { signIn: SignIn; expiresAt: number }>(),
  refreshTokens: new Map<string, SignIn>(),
  signIns: new Set<SignIn>(),
  settings: { accessTokenSeconds: 600, rotation: true } as TokenSettings,
}));

const secret = () => randomBytes(24).toString('base64url');

export const tokenSettings = (world: World) => tables(world).settings;

export const saveRequest = (world: World, request: AuthorizationRequest) => {
  const id = secret();
  tables(world).requests.set(id, request);
  return id;
};

/** An authorization request is single-use, whether the member signs in or cancels. */
export const takeRequest = (world: World, id: string) => {
  const { requests } = tables(world);
  const request = requests.get(id);
  requests.delete(id);
  return request;
};

export const issueCode = (world: World, request: AuthorizationRequest, member: SandboxMember) => {
  const code = secret();
  tables(world).codes.set(code, { request, member, expiresAt: world.now() + codeLifetime });
  return code;
};

export const beginSignIn = (
  world: World,
  member: SandboxMember,
  { clientId, scope, nonce }: Pick<AuthorizationRequest, 'clientId' | 'scope' | 'nonce'>,
): SignIn => {
  const signIn = { member, clientId, scope, nonce, ssoToken: secret(), idTokens: new Set<string>() };
  tables(world).signIns.add(signIn);
  return signIn;
};

interface CodeExchange {
  code: string;
  clientId: string;
  redirectUri: string;
  codeVerifier: string;
}

/** Exchanges a code for a session, if valid. The code is consumed even when the exchange fails. */
export const redeemCode = (world: World, exchange: CodeExchange): SignIn | undefined => {
  const { codes } = tables(world);
  const issued = codes.get(exchange.code);
  codes.delete(exchange.code);
  if (!issued || issued.expiresAt <= world.now()) return undefined;
  const { request, member } = issued;
  const challenge = createHash('sha256').update(exchange.codeVerifier).digest('base64url');
  const matches =
    request.clientId === exchange.clientId &&
    request.redirectUri === exchange.redirectUri &&
    request.codeChallenge === challenge;
  if (!matches) return undefined;
  return beginSignIn(world, member, request);
};

export const issueAccessToken = (world: World, signIn: SignIn) => {
  const token = secret();
  const { accessTokens, settings } = tables(world);
  accessTokens.set(token, { signIn, expiresAt: world.now() + settings.accessTokenSeconds * 1000 });
  return token;
};

export const issueRefreshToken = (world: World, signIn: SignIn) => {
  const token = secret();
  tables(world).refreshTokens.set(token, signIn);
  return token;
};

export const findRefreshToken = (world: World, token: string) => {
  const { refreshTokens, signIns } = tables(world);
  const signIn = refreshTokens.get(token);
  return signIn && signIns.has(signIn) ? signIn : undefined;
};

export const consumeRefreshToken = (world: World, token: string) => tables(world).refreshTokens.delete(token);

export const signInOf = (world: World, accessToken: string): SignIn | undefined => {
  const { accessTokens, signIns } = tables(world);
  const issued = accessTokens.get(accessToken);
  return issued && issued.expiresAt > world.now() && signIns.has(issued.signIn) ? issued.signIn : undefined;
};

export const expireAccessTokens = (world: World) => {
  tables(world).accessTokens.forEach((issued) => (issued.expiresAt = 0));
};

/** Ends the token's session, even if the token has expired, which invalidates all its tokens. */
export const revoke = (world: World, token: string) => {
  const { accessTokens, refreshTokens, signIns } = tables(world);
  const signIn = accessTokens.get(token)?.signIn ?? refreshTokens.get(token);
  if (signIn) signIns.delete(signIn);
};

export const memberBySsoToken = (world: World, token: string) =>
  [...tables(world).signIns].find(({ ssoToken }) => ssoToken === token)?.member;
