import type { CoverageResponse } from '../../src/features/plan/coverage/types';
import { coveragesOf } from '../coverage/policies.ts';
import { languageOf } from '../request.ts';

import type { PlanArea } from './area.ts';

/** The member's policies and what they cover. */
export const coverage: PlanArea = (routes, world) => {
  routes.get('/coverages', (c) => {
    const year = new Date(world.now()).getFullYear();
    const language = languageOf(c);
    return c.json<CoverageResponse>({ coverages: coveragesOf(c.var.member, c.var.plan, year, language) });
  });
};
