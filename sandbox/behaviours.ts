import type { MiddlewareHandler } from 'hono';

import { errorResponse } from './errors.ts';
import { remembered, type World } from './world.ts';

/** The same lists and records, but nothing in them. */
const withoutValues = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutValues);
  if (typeof value !== 'object' || value === null) return null;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, withoutValues(field)]));
};

type Answer = (own: () => Promise<Response>) => Response | Promise<Response>;

/** What an endpoint can be told to answer in place of its own answer. */
const answers = {
  unauthorized: () => errorResponse(401, 'The access token has expired.'),
  updateRequired: () =>
    errorResponse(403, 'Please update your application to the newest version.', 'UPDATE_REQUIRED'),
  error: () => errorResponse(500, 'Something broke on the way to the answer.'),
  empty: () => new Response(null, { status: 200 }),
  rubbish: () =>
    new Response('<html><p>Gateway says hello', { headers: { 'Content-Type': 'application/json' } }),
  noFields: () => Response.json({}),
  nulls: async (own) => {
    const response = await own();
    return response.ok ? Response.json(withoutValues(await response.json())) : response;
  },
  drop: () => new Response(null, { headers: { [droppedMark]: 'yes' } }),
} satisfies Record<string, Answer>;

export type BehaviourAnswer = keyof typeof answers;
export const behaviourAnswers = Object.keys(answers) as BehaviourAnswer[];

export interface Behaviour {
  /** Matches the whole path; a star stands for any text: `/api/plans/*` is everything of every plan. */
  path: string;
  /** Any method when absent. */
  method?: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The endpoint's own answer when absent. */
  answer?: BehaviourAnswer;
  /** How many requests it holds for; all of them when absent. */
  times?: number;
}

/** Marks an answer that must not arrive: whoever serves the sandbox cuts the connection instead. */
export const droppedMark = 'x-sandbox-dropped';

const active = remembered((): Behaviour[] => []);

export const behavioursOf = (world: World): readonly Behaviour[] => active(world);

/** Replaces what was set for the same path and method. */
export const behave = (world: World, behaviour: Behaviour) => {
  const behaviours = active(world);
  const index = behaviours.findIndex(
    ({ path, method }) => path === behaviour.path && method === behaviour.method,
  );
  if (index >= 0) behaviours.splice(index, 1);
  // The latest comes first, so that a special case set after a general one is heard.
  behaviours.unshift({ ...behaviour });
};

export const behaveNormally = (world: World) => {
  active(world).length = 0;
};

const matches = ({ path, method }: Behaviour, request: { path: string; method: string }) => {
  const pattern = path.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return (!method || method === request.method) && new RegExp(`^${pattern.join('.*')}$`).test(request.path);
};

/** The behaviour that a request meets. It uses up one of its times. */
const take = (world: World, request: { path: string; method: string }) => {
  const behaviours = active(world);
  const found = behaviours.find((behaviour) => matches(behaviour, request));
  if (found?.times !== undefined && --found.times <= 0) behaviours.splice(behaviours.indexOf(found), 1);
  return found;
};

export const applyBehaviours =
  (world: World): MiddlewareHandler =>
  async (c, next) => {
    const behaviour = c.req.path.startsWith('/control') ? undefined : take(world, c.req);
    if (behaviour?.delay) await new Promise((resolve) => setTimeout(resolve, behaviour.delay));
    if (!behaviour?.answer) return next();
    const answer: Answer = answers[behaviour.answer];
    c.res = await answer(async () => {
      await next();
      return c.res;
    });
  };
