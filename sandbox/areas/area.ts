import type { Hono } from 'hono';

import type { SandboxMember, SandboxPlan } from '../members/types.ts';
import type { World } from '../world.ts';

/** A service of its own, with whole addresses. */
export type ServiceArea = (app: Hono, world: World) => void;

/** What the session guard has made sure of before a plan's route runs. */
export interface PlanEnv {
  Variables: { member: SandboxMember; plan: SandboxPlan };
}

/** Data of one plan: its addresses start behind `/api/plans/:policyId`. */
export type PlanArea = (routes: Hono<PlanEnv>, world: World) => void;
