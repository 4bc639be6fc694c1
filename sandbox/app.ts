import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { PlanEnv } from './areas/area.ts';
import { handleHome } from './areas/home.ts';
import { site } from './areas/site.ts';
import { applyBehaviors, droppedMark } from './behaviors.ts';
import { createControl } from './control.ts';
import { errorResponse } from './errors.ts';
import { expectHeaders } from './headers.ts';
import * as planAreas from './planAreas.ts';
import { guardPlan } from './planGuard.ts';
import * as serviceAreas from './serviceAreas.ts';
import { createWorld, type SandboxOptions } from './world.ts';

/** Creates a sandbox with its own state. */
export const createSandbox = (options: Partial<SandboxOptions> = {}) => {
  const world = createWorld(options);
  const app = new Hono();
  app.use(cors({ origin: '*', maxAge: 600 }));
  app.use(applyBehaviors(world));

  const plans = new Hono<PlanEnv>();
  plans.use(guardPlan(world), expectHeaders(world));
  Object.values(planAreas).forEach((area) => area(plans, world));
  app.route('/api/plans/:policyId', plans);
  app.get('/api/home', guardPlan(world), expectHeaders(world), handleHome);

  Object.values(serviceAreas).forEach((area) => area(app, world));
  // Last, because the site handles every path that no other area knows.
  site(app, world);
  app.notFound((c) => errorResponse(404, `The sandbox has no ${c.req.method} ${c.req.path}.`));

  app.onError((error) => {
    console.error(error);
    return errorResponse(500, error.message);
  });

  /** Rejects like a lost connection when the request is set to be dropped. */
  const fetch = async (request: Request): Promise<Response> => {
    const response = await app.fetch(request);
    if (response.headers.has(droppedMark)) throw new TypeError('Network request failed');
    return response;
  };
  return { fetch, control: createControl(world) };
};

export type Sandbox = ReturnType<typeof createSandbox>;
