import type { Context, Hono } from 'hono';

import type { SandboxMember, SandboxPlan } from '../members/types.ts';
import type { World } from '../world.ts';

/** A standalone service that registers absolute paths. */
export type ServiceArea = (app: Hono, world: World) => void;

/** Set by `guardPlan` before a plan route runs. */
export interface PlanEnv {
  Variables: { member: SandboxMember; plan: SandboxPlan };
}

export type PlanContext = Context<PlanEnv>;

/** Routes for one plan, relative to `/api/plans/:policyId`. */
export type PlanArea = (routes: Hono<PlanEnv>, world: World) => void;
