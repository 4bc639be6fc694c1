import type { Context } from 'hono';

import { behaviourAnswers, behavioursOf, type Behaviour } from '../behaviours.ts';
import { createControl } from '../control.ts';
import { errorResponse } from '../errors.ts';
import { flagValues } from '../flagValues.ts';
import { controlPage } from '../pages/control.ts';
import { tokenSettings } from '../session/signIns.ts';

import type { ServiceArea } from './area.ts';

const isBehaviour = (body: Partial<Behaviour>): body is Behaviour =>
  typeof body.path === 'string' &&
  body.path !== '' &&
  (body.answer === undefined || behaviourAnswers.includes(body.answer)) &&
  [body.delay, body.times].every((count) => count === undefined || (Number.isFinite(count) && count >= 0));

const numberOrNothing = (text: string | null) => (text ? Number(text) : undefined);

/** Steers the sandbox while it runs: JSON for tests, a page with buttons for people. */
export const control: ServiceArea = (app, world) => {
  const steer = createControl(world);
  const done = (c: Context) => c.body(null, 204);

  app.get('/control/behaviour', (c) => c.json(behavioursOf(world)));
  app.put('/control/behaviour', async (c) => {
    const body = await c.req.json<Partial<Behaviour>>();
    if (!isBehaviour(body)) {
      return errorResponse(
        400,
        `Give a path, and a delay, times or an answer: ${behaviourAnswers.join(', ')}.`,
      );
    }
    steer.behave(body);
    return done(c);
  });
  app.delete('/control/behaviour', (c) => (steer.behaveNormally(), done(c)));

  app.get('/control/flags', (c) => c.json(flagValues(world)));
  app.put('/control/flags', async (c) => (steer.setFlags(await c.req.json()), done(c)));

  app.get('/control/tokens', (c) => c.json(tokenSettings(world)));
  app.put('/control/tokens', async (c) => (steer.setTokens(await c.req.json()), done(c)));
  app.post('/control/tokens/expire', (c) => (steer.expireAccessTokens(), done(c)));

  app.get('/control/recorded/:kind', (c) => c.json(steer.recorded(c.req.param('kind'))));
  app.delete('/control/recorded', (c) => (steer.forgetRecords(), done(c)));

  app.post('/control/reset', (c) => (steer.reset(), done(c)));

  const actions: Record<string, (form: URLSearchParams) => void> = {
    behave: (form) => {
      const answer = behaviourAnswers.find((name) => name === form.get('answer'));
      const delay = numberOrNothing(form.get('delay'));
      steer.behave({
        path: form.get('path') || '/api/*',
        answer,
        delay,
        times: numberOrNothing(form.get('times')),
      });
    },
    behaveNormally: steer.behaveNormally,
    flag: (form) => steer.setFlags({ [form.get('flag') ?? '']: form.get('value') === 'true' }),
    expire: steer.expireAccessTokens,
    forget: steer.forgetRecords,
    reset: steer.reset,
  };

  app.get('/control', (c) => c.html(controlPage(world)));
  app.post('/control', async (c) => {
    const form = new URLSearchParams(await c.req.text());
    actions[form.get('do') ?? '']?.(form);
    return c.redirect('/control', 303);
  });
};
