import type { Context } from 'hono';
import { html } from 'hono/html';

import { BASE_RESOURCE_NAME } from '../../src/core/store/resourceNames.ts';
import { expectHeaders } from '../headers.ts';
import { chooseLanguage } from '../language.ts';
import { findMember } from '../members/index.ts';
import { page } from '../pages/page.ts';
import { signInPage } from '../pages/signIn.ts';
import { originOf } from '../request.ts';
import { readAuthorizationRequest, redirectTo } from '../session/authorizationRequest.ts';
import { publishedKeys } from '../session/idToken.ts';
import {
  findRefreshToken,
  issueCode,
  saveRequest,
  redeemCode,
  revoke,
  consumeRefreshToken,
  takeRequest,
  tokenSettings,
} from '../session/signIns.ts';
import { accessTokenResponse, fullTokenResponse } from '../session/tokenResponse.ts';
import type { World } from '../world.ts';

import type { ServiceArea } from './area.ts';

const oauthError = (c: Context, error: string, description: string) =>
  c.json({ error, error_description: description }, error === 'invalid_client' ? 401 : 400);

const errorPage = (reason: string) =>
  page({
    title: 'Sign-in error',
    content: html`<h1>This sign-in cannot start</h1>
      <p>${reason}</p>`,
  });

const exchange = async (c: Context, world: World) => {
  c.header('Cache-Control', 'no-store');
  const form = new URLSearchParams(await c.req.text());
  const field = (name: string) => form.get(name) ?? '';
  if (field('client_id') !== world.clientId) return oauthError(c, 'invalid_client', 'Unknown client_id.');

  if (field('grant_type') === 'authorization_code') {
    const signIn = redeemCode(world, {
      code: field('code'),
      clientId: field('client_id'),
      redirectUri: field('redirect_uri'),
      codeVerifier: field('code_verifier'),
    });
    if (!signIn) return oauthError(c, 'invalid_grant', 'The code is used, expired or does not match.');
    return c.json(await fullTokenResponse(world, signIn, originOf(c)));
  }

  if (field('grant_type') === 'refresh_token') {
    const signIn = findRefreshToken(world, field('refresh_token'));
    if (!signIn) return oauthError(c, 'invalid_grant', 'The refresh token is used or revoked.');
    if (!tokenSettings(world).rotation) return c.json(accessTokenResponse(world, signIn));
    consumeRefreshToken(world, field('refresh_token'));
    return c.json(await fullTokenResponse(world, signIn, originOf(c)));
  }

  return oauthError(c, 'unsupported_grant_type', 'Use authorization_code or refresh_token.');
};

/** The base resources and the OAuth endpoints they link to. */
export const session: ServiceArea = (app, world) => {
  app.get('/api/baseResources/oskel', expectHeaders(world), (c) => {
    const linkTo = (path: string) => ({ href: originOf(c) + path });
    return c.json({
      _links: {
        [BASE_RESOURCE_NAME.HOME]: linkTo('/api/home'),
        [BASE_RESOURCE_NAME.NEMBRA_AUTHORIZATION]: linkTo('/oauth/authorize'),
        [BASE_RESOURCE_NAME.NEMBRA_ACCESS_TOKEN]: linkTo('/oauth/token'),
        [BASE_RESOURCE_NAME.NEMBRA_REVOKE_TOKEN]: linkTo('/oauth/revoke'),
      },
    });
  });

  app.get('/oauth/jwks', async (c) => c.json(await publishedKeys()));

  app.get('/oauth/authorize', (c) => {
    const parsed = readAuthorizationRequest(c.req.query(), world.clientId);
    if ('untrusted' in parsed) return c.html(errorPage(parsed.untrusted), 400);
    const { request, failure } = parsed;
    if (failure) return c.redirect(redirectTo(request, failure));
    const language = chooseLanguage(c.req.query('locale'), c.req.header('Accept-Language'));
    return c.html(signInPage(saveRequest(world, request), language));
  });

  app.post('/oauth/authorize', async (c) => {
    const form = new URLSearchParams(await c.req.text());
    const request = takeRequest(world, form.get('request') ?? '');
    if (!request) return c.html(errorPage('This request was already used. Start again in the app.'), 400);
    const member = findMember(form.get('member') ?? '');
    const params: Record<string, string> = member
      ? { code: issueCode(world, request, member) }
      : { error: 'access_denied', error_description: 'The member cancelled the sign-in.' };
    return c.redirect(redirectTo(request, params), 303);
  });

  app.post('/oauth/token', (c) => exchange(c, world));

  app.post('/oauth/revoke', expectHeaders(world), async (c) => {
    const { token, clientID, username } = await c.req.json<Record<string, string>>();
    if (clientID !== world.clientId) return oauthError(c, 'invalid_client', 'Unknown clientID.');
    if (!findMember(username)) return oauthError(c, 'invalid_request', 'Unknown username.');
    revoke(world, token);
    return c.json({});
  });
};
