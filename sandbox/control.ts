import type { AuthTokens } from '../src/core/store/member';
import { sandboxBaseUrl } from '../src/resources/samples/session/urls.ts';

import { behave, behaveNormally, faultsServed, type Behavior } from './behaviors.ts';
import { resetFlags, setFlags, type FlagValues } from './flagValues.ts';
import { findMember } from './members/index.ts';
import { clearRecords, recorded } from './recorder.ts';
import { beginSignIn, expireAccessTokens, tokenSettings, type TokenSettings } from './session/signIns.ts';
import { fullTokenResponse } from './session/tokenResponse.ts';
import type { World } from './world.ts';

/** In-process control API for tests. The `/control` page and endpoints offer the same over HTTP. */
export const createControl = (world: World) => ({
  behave: (behavior: Behavior) => behave(world, behavior),
  behaveNormally: () => behaveNormally(world),
  faultsServed: () => faultsServed(world),
  setFlags: (changes: FlagValues) => setFlags(world, changes),
  recorded: (kind: string) => recorded(world, kind),
  clearRecords: () => clearRecords(world),
  /** Expires all access tokens. Refresh tokens stay valid. */
  expireAccessTokens: () => expireAccessTokens(world),
  setTokens: (changes: Partial<TokenSettings>) => void Object.assign(tokenSettings(world), changes),

  /** Restores the initial state. Members have to sign in again. */
  reset: () => {
    world.memory.clear();
    resetFlags(world);
  },

  /** Signs a member in without the sign-in page and returns the tokens. */
  signIn: async (memberId: string): Promise<AuthTokens> => {
    const member = findMember(memberId);
    if (!member) throw new Error(`The sandbox has no member "${memberId}".`);
    const scope = 'openid profile';
    const signIn = beginSignIn(world, member, { clientId: world.clientId, scope });
    const response = await fullTokenResponse(world, signIn, sandboxBaseUrl);
    return {
      accessToken: response.access_token,
      accessTokenExpirationDate: String(response.expires_in),
      authorizeAdditionalParameters: {},
      tokenAdditionalParameters: {},
      idToken: response.id_token,
      refreshToken: response.refresh_token,
      scopes: [scope],
      tokenType: response.token_type,
    };
  },
});
