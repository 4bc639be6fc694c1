import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';

import { evaluatedFlags, onFlagChange } from '../flagValues.ts';
import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

const contextOf = (encoded: string): unknown => JSON.parse(Buffer.from(encoded, 'base64url').toString());

/** Feature flag service for the web and native SDKs. All users get the same values. */
export const flags: ServiceArea = (app, world) => {
  const evaluate = (c: Context) => {
    record(world, 'flagContexts', [contextOf(c.req.param('context') ?? '')]);
    return c.body(evaluatedFlags(world), 200, { 'Content-Type': 'application/json' });
  };
  app.get('/flags/sdk/evalx/:environment/contexts/:context', evaluate);
  app.get('/flags/msdk/evalx/contexts/:context', evaluate);

  const subscribe = (c: Context) =>
    streamSSE(c, async (stream) => {
      const sendFlags = () => stream.writeSSE({ event: 'put', data: evaluatedFlags(world) });
      const unsubscribe = onFlagChange(world, () => void sendFlags());
      await sendFlags();
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      unsubscribe();
    });
  app.get('/flags/eval/:environment/:context', subscribe);
  app.get('/flags/meval/:context', subscribe);

  app.get('/flags/sdk/goals/:environment', (c) => c.json([]));
  // Usage events and diagnostics are accepted and ignored.
  app.post('/flags/*', (c) => c.body(null, 202));
};
