import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';

import { evaluatedFlags, onFlagChange } from '../flagValues.ts';
import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

const contextOf = (c: Context): object =>
  JSON.parse(Buffer.from(c.req.param('context') ?? '', 'base64url').toString());

/** Feature flag service for the web and native SDKs. */
export const flags: ServiceArea = (app, world) => {
  const evaluate = (c: Context) => {
    const context = contextOf(c);
    record(world, 'flagContexts', [context]);
    return c.body(evaluatedFlags(world, context), 200, { 'Content-Type': 'application/json' });
  };
  app.get('/flags/sdk/evalx/:environment/contexts/:context', evaluate);
  app.get('/flags/msdk/evalx/contexts/:context', evaluate);

  const subscribe = (c: Context) => {
    const context = contextOf(c);
    return streamSSE(c, async (stream) => {
      const sendFlags = () => stream.writeSSE({ event: 'put', data: evaluatedFlags(world, context) });
      const unsubscribe = onFlagChange(world, () => void sendFlags());
      await sendFlags();
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      unsubscribe();
    });
  };
  app.get('/flags/eval/:environment/:context', subscribe);
  app.get('/flags/meval/:context', subscribe);

  app.get('/flags/sdk/goals/:environment', (c) => c.json([]));
  // Usage events and diagnostics are accepted and ignored.
  app.post('/flags/*', (c) => c.body(null, 202));
};
