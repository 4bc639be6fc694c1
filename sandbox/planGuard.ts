import type { MiddlewareHandler } from 'hono';

import type { PlanEnv } from './areas/area.ts';
import { errorResponse } from './errors.ts';
import { signInOf } from './session/signIns.ts';
import type { World } from './world.ts';

/** Only allows the signed-in member who owns the plan in the URL. */
export const guardPlan =
  (world: World): MiddlewareHandler<PlanEnv> =>
  async (c, next) => {
    const [scheme, accessToken = ''] = (c.req.header('Authorization') ?? '').split(' ');
    const signIn = scheme === 'Bearer' ? signInOf(world, accessToken) : undefined;
    if (!signIn) return errorResponse(401, 'The access token is missing, expired or revoked.');
    if (!signIn.idTokens.has(c.req.header('id_token') ?? '')) {
      return errorResponse(401, 'The id_token header does not belong to this sign-in.');
    }
    const { plans } = signIn.member;
    const policyId = c.req.param('policyId');
    const plan =
      policyId === undefined ? plans[0] : plans.find((candidate) => candidate.policyId === policyId);
    if (!plan) return errorResponse(403, 'This plan belongs to another member.');
    c.set('member', signIn.member);
    c.set('plan', plan);
    return next();
  };
