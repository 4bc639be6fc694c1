import type { PriorAuthReferralsResponse } from '../../src/features/priorauth/types';
import { errorResponse } from '../errors.ts';
import { healthHistoryOf } from '../priorAuth/healthHistory.ts';
import { requestsOf } from '../priorAuth/requests.ts';
import { detail, listItem, type NumberedRequest } from '../priorAuth/responses.ts';
import { languageOf } from '../request.ts';

import type { PlanArea, PlanEnv } from './area.ts';
import { recentClaimsOf } from './claims.ts';

/** Only a member's first plan has any. */
const numberedRequests = ({ member, plan }: PlanEnv['Variables']): NumberedRequest[] =>
  plan === member.plans[0]
    ? requestsOf(member).map((request, index) => ({ ...request, id: `E${310_442_100 + index}` }))
    : [];

/** Prior authorizations, referrals, recommended clinical reviews and the health history. */
export const priorAuth: PlanArea = (routes, world) => {
  routes.get('/preAuthReferrals', (c) =>
    c.json<PriorAuthReferralsResponse>({
      preAuthReferrals: numberedRequests(c.var).map((request) =>
        listItem(request, world.now(), `/api/plans/${c.var.plan.policyId}/preauth-referrals/${request.id}`),
      ),
    }),
  );

  routes.get('/preauth-referrals/:id', (c) => {
    const request = numberedRequests(c.var).find(({ id }) => id === c.req.param('id'));
    if (!request) return errorResponse(404, 'There is no such authorization.');
    const language = languageOf(c);
    return c.json(detail(request, world.now(), c.var.member.family[0].memberId, language));
  });

  routes.get('/healthHistory', (c) => {
    const { member, plan } = c.var;
    return c.json(healthHistoryOf(member, recentClaimsOf(world, plan), world.now(), languageOf(c)));
  });
};
