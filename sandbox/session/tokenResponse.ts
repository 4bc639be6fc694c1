/*
 * Builds OAuth token bodies for a sign-in. The full response spreads the short one and adds an ID
 * token and a refresh token, so the two can't drift apart in their shared fields.
 */
import type { TokenRefreshResponse } from '../../src/core/store/member';
import type { World } from '../world.ts';

import { signIdToken } from './idToken.ts';
import { issueAccessToken, issueRefreshToken, tokenSettings, type SignIn } from './signIns.ts';

export const accessTokenResponse = (world: World, signIn: SignIn) =>
  ({
    access_token: issueAccessToken(world, signIn),
    token_type: 'Bearer',
    scope: signIn.scope,
    expires_in: tokenSettings(world).accessTokenSeconds,
  }) satisfies TokenRefreshResponse;

/**
 * Properties evaluate in order: if signing the ID token rejects, an access token has been issued
 * already but no refresh token.
 */
export const fullTokenResponse = async (world: World, signIn: SignIn, issuer: string) => ({
  ...accessTokenResponse(world, signIn),
  id_token: await signIdToken(signIn, issuer, world.now()),
  refresh_token: issueRefreshToken(world, signIn),
});
