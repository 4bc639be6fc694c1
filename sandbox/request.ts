import type { Context } from 'hono';

import type { PlanContext } from './areas/area.ts';
import { planUrl } from './homeDocument.ts';
import { chooseLanguage } from './language.ts';

export const originOf = (c: Context) => new URL(c.req.url).origin;

export const languageOf = (c: Context) => chooseLanguage(c.req.header('Accept-Language'));

/** A link to a route of the plan that the request is for. */
export const planLink = (c: PlanContext, path: string) => ({ href: planUrl(originOf(c), c.var.plan, path) });
