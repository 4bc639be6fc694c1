import type { AuthTokens } from '../src/core/store/member';
import { sandboxAddress } from '../src/resources/samples/session/addresses.ts';

import { behave, behaveNormally, type Behaviour } from './behaviours.ts';
import { resetFlags, setFlags, type FlagValues } from './flagValues.ts';
import { findMember } from './members/index.ts';
import { forgetRecords, recorded } from './recorder.ts';
import { beginSignIn, expireAccessTokens, tokenSettings, type TokenSettings } from './session/signIns.ts';
import { fullAnswer } from './session/tokenAnswer.ts';
import type { World } from './world.ts';

/** What tests in process steer; the pages and addresses under `/control` do the same. */
export const createControl = (world: World) => ({
  behave: (behaviour: Behaviour) => behave(world, behaviour),
  behaveNormally: () => behaveNormally(world),
  setFlags: (changes: FlagValues) => setFlags(world, changes),
  recorded: (kind: string) => recorded(world, kind),
  forgetRecords: () => forgetRecords(world),
  /** Every access token that is out turns old; the refresh tokens still serve. */
  expireAccessTokens: () => expireAccessTokens(world),
  setTokens: (changes: Partial<TokenSettings>) => void Object.assign(tokenSettings(world), changes),

  /** Everything as it was at the start; members have to sign in again. */
  reset: () => {
    world.memory.clear();
    resetFlags(world);
  },

  /** The tokens of a member who has signed in, without the sign-in page. */
  signIn: async (memberId: string): Promise<AuthTokens> => {
    const member = findMember(memberId);
    if (!member) throw new Error(`The sandbox has no member "${memberId}".`);
    const scope = 'openid profile';
    const signIn = beginSignIn(world, member, { clientId: world.clientId, scope });
    const answer = await fullAnswer(world, signIn, sandboxAddress);
    return {
      accessToken: answer.access_token,
      accessTokenExpirationDate: String(answer.expires_in),
      authorizeAdditionalParameters: {},
      tokenAdditionalParameters: {},
      idToken: answer.id_token,
      refreshToken: answer.refresh_token,
      scopes: [scope],
      tokenType: answer.token_type,
    };
  },
});

export type SandboxControl = ReturnType<typeof createControl>;
