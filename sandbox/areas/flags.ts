import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';

import { evaluatedFlags, onFlagChange } from '../flagValues.ts';
import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

const contextOf = (encoded: string): unknown => JSON.parse(Buffer.from(encoded, 'base64url').toString());

/** The feature-flag service, in the protocol of its browser and phone clients. Everybody gets the same values. */
export const flags: ServiceArea = (app, world) => {
  const answer = (c: Context) => {
    record(world, 'flagContexts', [contextOf(c.req.param('context') ?? '')]);
    return c.body(evaluatedFlags(world), 200, { 'Content-Type': 'application/json' });
  };
  app.get('/flags/sdk/evalx/:environment/contexts/:context', answer);
  app.get('/flags/msdk/evalx/contexts/:context', answer);

  const follow = (c: Context) =>
    streamSSE(c, async (stream) => {
      const tell = () => stream.writeSSE({ event: 'put', data: evaluatedFlags(world) });
      const stop = onFlagChange(world, () => void tell());
      await tell();
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      stop();
    });
  app.get('/flags/eval/:environment/:context', follow);
  app.get('/flags/meval/:context', follow);

  app.get('/flags/sdk/goals/:environment', (c) => c.json([]));
  // Usage events and diagnostics, which nobody reads here.
  app.post('/flags/*', (c) => c.body(null, 202));
};
