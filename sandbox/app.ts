import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { PlanArea, PlanEnv, ServiceArea } from './areas/area.ts';
import { answerHome, documents } from './areas/documents.ts';
import { session } from './areas/session.ts';
import { errorResponse } from './errors.ts';
import { expectHeaders } from './headers.ts';
import { guardPlan } from './planGuard.ts';
import { createWorld, type SandboxOptions } from './world.ts';

const serviceAreas: readonly ServiceArea[] = [session];
const planAreas: readonly PlanArea[] = [documents];

/** An independent instance: what happens in one is unknown to the others. */
export const createSandbox = (options: Partial<SandboxOptions> = {}) => {
  const world = createWorld(options);
  const app = new Hono();
  app.use(cors());
  serviceAreas.forEach((area) => area(app, world));

  const plans = new Hono<PlanEnv>();
  planAreas.forEach((area) => area(plans, world));
  const guards = [guardPlan(world), expectHeaders(world)] as const;
  app.get('/api/home', ...guards, answerHome);
  app.use('/api/plans/:policyId/*', ...guards);
  app.route('/api/plans/:policyId', plans);

  app.notFound((c) => errorResponse(404, `The sandbox has no ${c.req.method} ${c.req.path}.`));
  return { fetch: async (request: Request) => app.fetch(request) };
};
