import { authorizationDetail, makeAuthorizations } from '../authorizations.ts';
import { errorResponse } from '../errors.ts';
import type { SandboxPlan } from '../members/types.ts';

import type { PlanArea } from './area.ts';

/** Prior authorisations, referrals and recommended clinical reviews of the family. */
export const priorAuth: PlanArea = (routes, world) => {
  const recordsOf = ({ policyId, authorizations = 0 }: SandboxPlan) =>
    makeAuthorizations(authorizations, world.now(), (id) => `/api/plans/${policyId}/preauth-referrals/${id}`);

  routes.get('/preAuthReferrals', (c) => c.json({ preAuthReferrals: recordsOf(c.var.plan) }));

  routes.get('/preauth-referrals/:id', (c) => {
    const record = recordsOf(c.var.plan).find(({ authorizationId }) => authorizationId === c.req.param('id'));
    return record
      ? c.json(authorizationDetail(record))
      : errorResponse(404, 'There is no such authorisation.');
  });
};
