import type { MiddlewareHandler } from 'hono';

import { errorResponse } from './errors.ts';
import { remembered, type World } from './world.ts';

/** Keeps the shape of the data but replaces every leaf value with null. */
const withoutValues = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutValues);
  if (typeof value !== 'object' || value === null) return null;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, withoutValues(field)]));
};

/** Numbers for strings, strings for numbers and booleans, and a null in each list. Links stay usable. */
const withWrongTypes = (value: unknown): unknown => {
  if (Array.isArray(value)) return [null, ...value.map(withWrongTypes)];
  if (typeof value !== 'object' || value === null) return typeof value === 'string' ? 7 : 'n/a';
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, name === '_links' ? field : withWrongTypes(field)]),
  );
};

/** From the third level down, lists become objects and objects become strings. */
const withWrongShapes = (value: unknown, depth = 0): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  if (depth > 2) return Array.isArray(value) ? {} : 'n/a';
  if (Array.isArray(value)) return value.map((item) => withWrongShapes(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, withWrongShapes(field, depth + 1)]),
  );
};

const distorted = (distort: (body: unknown) => unknown) => async (respond: () => Promise<Response>) => {
  const response = await respond();
  return response.ok && response.body ? Response.json(distort(await response.json())) : response;
};

type Responder = (original: () => Promise<Response>) => Response | Promise<Response>;

/** Canned responses that can replace an endpoint's normal response. */
const responders = {
  unauthorized: () => errorResponse(401, 'The access token has expired.'),
  updateRequired: () =>
    errorResponse(403, 'Please update your application to the newest version.', 'UPDATE_REQUIRED'),
  error: () => errorResponse(500, 'Internal server error.'),
  empty: () => new Response(null, { status: 200 }),
  malformed: () =>
    new Response('<html><p>Gateway says hello', { headers: { 'Content-Type': 'application/json' } }),
  noFields: () => Response.json({}),
  nulls: distorted(withoutValues),
  wrongTypes: distorted(withWrongTypes),
  wrongShapes: distorted(withWrongShapes),
  html: () => new Response('<html><p>Gateway says hello', { headers: { 'Content-Type': 'text/html' } }),
  plainText: async (respond) => {
    const response = await respond();
    return response.ok ? new Response('OK') : response;
  },
  drop: () => new Response(null, { headers: { [droppedMark]: 'yes' } }),
} satisfies Record<string, Responder>;

export type BehaviorResponse = keyof typeof responders;
export const behaviorResponses = Object.keys(responders) as BehaviorResponse[];

export interface Behavior {
  /** Matches the whole path. `*` is a wildcard: `/api/plans/*` matches every plan endpoint. */
  path: string;
  /** Defaults to any method. */
  method?: string;
  /** Response delay in milliseconds. */
  delay?: number;
  /** Defaults to the endpoint's normal response. */
  response?: BehaviorResponse;
  /** Headers to add to the response, or to replace. */
  headers?: Record<string, string>;
  /** Number of requests it applies to. Defaults to unlimited. */
  times?: number;
}

/** Header that tells the server to drop the connection instead of sending the response. */
export const droppedMark = 'x-sandbox-dropped';

const active = remembered((): Behavior[] => []);

const served = remembered(() => ({ faults: 0 }));

/** How many requests have had their response replaced. */
export const faultsServed = (world: World) => served(world).faults;

export const behaviorsOf = (world: World): readonly Behavior[] => active(world);

/** Replaces any existing behavior for the same path and method. */
export const behave = (world: World, behavior: Behavior) => {
  const behaviors = active(world);
  const index = behaviors.findIndex(
    ({ path, method }) => path === behavior.path && method === behavior.method,
  );
  if (index >= 0) behaviors.splice(index, 1);
  // Newest first, so a specific behavior overrides an earlier general one.
  behaviors.unshift({ ...behavior });
};

export const behaveNormally = (world: World) => {
  active(world).length = 0;
};

const matches = ({ path, method }: Behavior, request: { path: string; method: string }) => {
  const pattern = path.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return (!method || method === request.method) && new RegExp(`^${pattern.join('.*')}$`).test(request.path);
};

/** Finds the behavior that matches a request and decrements its `times`. */
const take = (world: World, request: { path: string; method: string }) => {
  const behaviors = active(world);
  const found = behaviors.find((behavior) => matches(behavior, request));
  if (found?.times !== undefined && --found.times <= 0) behaviors.splice(behaviors.indexOf(found), 1);
  return found;
};

export const applyBehaviors =
  (world: World): MiddlewareHandler =>
  async (c, next) => {
    const behavior = c.req.path.startsWith('/control') ? undefined : take(world, c.req);
    if (behavior?.delay) await new Promise((resolve) => setTimeout(resolve, behavior.delay));
    const original = async () => {
      await next();
      return c.res;
    };
    if (behavior?.response) {
      served(world).faults += 1;
      const respond: Responder = responders[behavior.response];
      c.res = await respond(original);
    } else {
      await original();
    }
    for (const [name, value] of Object.entries(behavior?.headers ?? {})) c.header(name, value);
  };
