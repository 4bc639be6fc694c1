import type { Context } from 'hono';

import type { PlanContext } from './areas/area.ts';
import { chooseLanguage } from './language.ts';
import type { SandboxPlan } from './members/types.ts';

export const originOf = (c: Context) => new URL(c.req.url).origin;

export const languageOf = (c: Context) => chooseLanguage(c.req.header('Accept-Language'));

export const planUrl = (origin: string, { policyId }: SandboxPlan, path: string) =>
  `${origin}/api/plans/${policyId}/${path}`;

/** A link to a route of the plan that the request is for. */
export const planLink = (c: PlanContext, path: string) => ({ href: planUrl(originOf(c), c.var.plan, path) });
