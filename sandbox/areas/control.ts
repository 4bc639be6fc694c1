import type { Context } from 'hono';

import { behaviorResponses, behaviorsOf, type Behavior } from '../behaviors.ts';
import { createControl } from '../control.ts';
import { errorResponse } from '../errors.ts';
import { flagValues } from '../flagValues.ts';
import { controlPage } from '../pages/control.ts';
import { originOf } from '../request.ts';
import { tokenSettings } from '../session/signIns.ts';

import type { ServiceArea } from './area.ts';

const isBehavior = (body: Partial<Behavior>): body is Behavior =>
  typeof body.path === 'string' &&
  body.path !== '' &&
  (body.response === undefined || behaviorResponses.includes(body.response)) &&
  [body.delay, body.times].every((count) => count === undefined || (Number.isFinite(count) && count >= 0));

const optionalNumber = (text: string | null) => (text ? Number(text) : undefined);

/** Controls the running sandbox: a JSON API for tests and an HTML page for manual use. */
export const control: ServiceArea = (app, world) => {
  const controller = createControl(world);
  /** Handles a request with an action, and responds without a body. */
  const run = (action: (c: Context) => void | Promise<void>) => async (c: Context) => {
    await action(c);
    return c.body(null, 204);
  };

  // Any web page can send requests to localhost, and browsers name that page in the Origin header.
  app.use('/control/*', async (c, next) => {
    const origin = c.req.header('Origin');
    const isForeign = origin !== undefined && origin !== originOf(c);
    return isForeign ? errorResponse(403, 'The sandbox can only be controlled from its own pages.') : next();
  });

  app.get('/control/behavior', (c) => c.json(behaviorsOf(world)));
  app.put('/control/behavior', async (c) => {
    const body = await c.req.json<Partial<Behavior>>();
    if (!isBehavior(body)) {
      return errorResponse(
        400,
        `Expected a path and an optional delay, times or response: ${behaviorResponses.join(', ')}.`,
      );
    }
    controller.behave(body);
    return c.body(null, 204);
  });
  app.delete('/control/behavior', run(controller.behaveNormally));

  app.get('/control/flags', (c) => c.json(flagValues(world)));
  app.put(
    '/control/flags',
    run(async (c) => controller.setFlags(await c.req.json())),
  );

  app.get('/control/tokens', (c) => c.json(tokenSettings(world)));
  app.put(
    '/control/tokens',
    run(async (c) => controller.setTokens(await c.req.json())),
  );
  app.post('/control/tokens/expire', run(controller.expireAccessTokens));

  app.get('/control/recorded/:kind', (c) => c.json(controller.recorded(c.req.param('kind'))));
  app.delete('/control/recorded', run(controller.clearRecords));

  app.post('/control/reset', run(controller.reset));

  const actions: Record<string, (form: URLSearchParams) => void> = {
    behave: (form) => {
      const response = behaviorResponses.find((name) => name === form.get('response'));
      const delay = optionalNumber(form.get('delay'));
      controller.behave({
        path: form.get('path') || '/api/*',
        response,
        delay,
        times: optionalNumber(form.get('times')),
      });
    },
    behaveNormally: controller.behaveNormally,
    flag: (form) => controller.setFlags({ [form.get('flag') ?? '']: form.get('value') === 'true' }),
    expire: controller.expireAccessTokens,
    forget: controller.clearRecords,
    reset: controller.reset,
  };

  app.get('/control', (c) => c.html(controlPage(world)));
  app.post('/control', async (c) => {
    const form = new URLSearchParams(await c.req.text());
    actions[form.get('do') ?? '']?.(form);
    return c.redirect('/control', 303);
  });
};
