import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { appStore } from './areas/appStore.ts';
import type { PlanArea, PlanEnv, ServiceArea } from './areas/area.ts';
import { claims } from './areas/claims.ts';
import { control } from './areas/control.ts';
import { answerHome, documents } from './areas/documents.ts';
import { flags } from './areas/flags.ts';
import { pharmacyHome } from './areas/pharmacyHome.ts';
import { priorAuth } from './areas/priorAuth.ts';
import { session } from './areas/session.ts';
import { site } from './areas/site.ts';
import { spending } from './areas/spending.ts';
import { sso } from './areas/sso.ts';
import { telemetry } from './areas/telemetry.ts';
import { applyBehaviours, droppedMark } from './behaviours.ts';
import { createControl } from './control.ts';
import { errorResponse } from './errors.ts';
import { expectHeaders } from './headers.ts';
import { guardPlan } from './planGuard.ts';
import { createWorld, type SandboxOptions } from './world.ts';

const planAreas: readonly PlanArea[] = [documents, pharmacyHome, priorAuth, claims, spending];

/** The site comes last: it answers whatever nobody else knows. */
const serviceAreas: readonly ServiceArea[] = [session, sso, telemetry, flags, control, appStore, site];

/** An independent instance: what happens in one is unknown to the others. */
export const createSandbox = (options: Partial<SandboxOptions> = {}) => {
  const world = createWorld(options);
  const app = new Hono();
  app.use(cors({ origin: '*', maxAge: 600 }));
  app.use(applyBehaviours(world));

  const plans = new Hono<PlanEnv>();
  plans.use(guardPlan(world), expectHeaders(world));
  planAreas.forEach((area) => area(plans, world));
  app.route('/api/plans/:policyId', plans);
  app.get('/api/home', guardPlan(world), expectHeaders(world), answerHome);

  serviceAreas.forEach((area) => area(app, world));
  app.notFound((c) => errorResponse(404, `The sandbox has no ${c.req.method} ${c.req.path}.`));

  app.onError((error) => {
    console.error(error);
    return errorResponse(500, error.message);
  });

  /** Fails like a lost connection when the sandbox was told to drop the request. */
  const fetch = async (request: Request): Promise<Response> => {
    const response = await app.fetch(request);
    if (response.headers.has(droppedMark)) throw new TypeError('Network request failed');
    return response;
  };
  return { fetch, control: createControl(world) };
};

export type Sandbox = ReturnType<typeof createSandbox>;
