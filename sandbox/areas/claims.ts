import { subYears } from 'date-fns/subYears';

import type { ClaimsResponse } from '../../src/features/claims/types';
import { eobResponse } from '../claims/eob.ts';
import { claimDetail, claimListItem, type NumberedClaim } from '../claims/responses.ts';
import { errorResponse } from '../errors.ts';
import { apiDate } from '../format.ts';
import type { SandboxPlan } from '../members/types.ts';
import { languageOf } from '../request.ts';
import { rememberedFor, type World } from '../world.ts';

import type { PlanArea, PlanContext } from './area.ts';

const claimsOf = rememberedFor(({ claims }: SandboxPlan, world): NumberedClaim[] =>
  (claims?.(new Date(world.now())) ?? []).map((claim, index) => ({
    ...claim,
    id: String(40_118 + index * 3),
  })),
);

/**
 * Those of the past twelve months. The plan year would be more exact, but then a sandbox would start over with empty
 * totals in January.
 */
export const recentClaimsOf = (world: World, plan: SandboxPlan) => {
  const lastYear = apiDate(subYears(world.now(), 1));
  return claimsOf(world, plan).filter(({ date }) => date > lastYear);
};

const claimUrl = ({ policyId }: SandboxPlan, id: string) => `/api/plans/${policyId}/claims/${id}`;

const notFound = () => errorResponse(404, 'There is no such claim.');

/** Claims list, claim detail and explanation of benefits endpoints. */
export const claims: PlanArea = (routes, world) => {
  const findClaim = (c: PlanContext) =>
    claimsOf(world, c.var.plan).find(({ id }) => id === c.req.param('id'));

  routes.get('/claims', (c) => {
    const { plan } = c.var;
    const language = languageOf(c);
    const list = claimsOf(world, plan).map((claim) =>
      claimListItem(claim, language, claimUrl(plan, claim.id)),
    );
    return c.json<ClaimsResponse>({ claims: list });
  });

  routes.get('/claims/:id', (c) => {
    const claim = findClaim(c);
    if (!claim) return notFound();
    return c.json(claimDetail(claim, languageOf(c), `${claimUrl(c.var.plan, claim.id)}/documents/eob`));
  });

  routes.get('/claims/:id/documents/eob', (c) => {
    const claim = findClaim(c);
    return (claim && eobResponse(claim)) ?? notFound();
  });
};
