/*
 * Supplies the sample data for starting a session: the links available at the base resource, the
 * token responses and the reply that demands an app update. The links appear twice, once keyed by
 * name as in a response and once as a list of features.
 */
import type { AuthTokens } from '../../../core/store/member.ts';
import type { ResourceLink } from '../../../core/store/resources.ts';
import type { IdTokenClaims } from '../../../core/utils/text.ts';

import { sampleIdToken, sampleSelfServiceToken } from './tokens.ts';
import { sandboxUrl } from './urls.ts';

export const mockHomeResource = { feature: 'home', link: sandboxUrl('/api/home') };

export const mockBaseResourceResponse = {
  _links: {
    home: { href: sandboxUrl('/api/home') },
    'nembra-authorization': { href: sandboxUrl('/api/authorize-mock-nembra') },
    'nembra-access-token': { href: sandboxUrl('/api/nembra-access-token') },
    'nembra-revoke-token': { href: sandboxUrl('/api/nembra-revoke-token') },
  },
};

/**
 * Repeats the links of `mockBaseResourceResponse` by hand, so a link added or renamed there has to
 * be changed here too.
 */
export const mockBaseResourceCollection = [
  { ...mockHomeResource },
  { feature: 'nembra-authorization', link: sandboxUrl('/api/authorize-mock-nembra') },
  { feature: 'nembra-access-token', link: sandboxUrl('/api/nembra-access-token') },
  { feature: 'nembra-revoke-token', link: sandboxUrl('/api/nembra-revoke-token') },
] satisfies ResourceLink[];

/**
 * `Partial` lets the sample leave out token fields, while `authorizationCode` stays required by
 * the second half of the type.
 */
export const mockNembraResponse = {
  accessToken: 'mock-access-token',
  idToken: sampleIdToken,
  accessTokenExpirationDate: 'today',
  refreshToken: 'refresh-token',
  tokenType: 'Bearer',
  scopes: [],
  authorizationCode: '4821',
} satisfies Partial<AuthTokens> & { authorizationCode: string };

export const mockUserDecodedIdToken = { userName: 'jordan4821' } satisfies IdTokenClaims;

export const mockSelfServiceTokenResponse = { selfServiceToken: sampleSelfServiceToken };

/**
 * The HTTP status is the number 403 on the outside, while the nested `status` is a string.
 */
export const mockForceUpdateErrorResponse = {
  status: 403,
  data: {
    error: {
      message: 'Please update your application to the newest version.',
      timestamp: '2024-07-17T15:05:45.475+00:00',
      status: 'FORBIDDEN',
      type: 'UPDATE_REQUIRED',
    },
  },
};
