import { streamSSE } from 'hono/streaming';

import { evaluatedFlags, onFlagChange } from '../flagValues.ts';
import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

const contextOf = (encoded: string): unknown => JSON.parse(Buffer.from(encoded, 'base64url').toString());

/** The feature-flag service, in the protocol of its browser client. Everybody gets the same values. */
export const flags: ServiceArea = (app, world) => {
  app.get('/flags/sdk/evalx/:environment/contexts/:context', (c) => {
    record(world, 'flagContexts', [contextOf(c.req.param('context'))]);
    return c.body(evaluatedFlags(world), 200, { 'Content-Type': 'application/json' });
  });

  app.get('/flags/eval/:environment/:context', (c) =>
    streamSSE(c, async (stream) => {
      const tell = () => stream.writeSSE({ event: 'put', data: evaluatedFlags(world) });
      const stop = onFlagChange(world, () => void tell());
      await tell();
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      stop();
    }),
  );

  app.get('/flags/sdk/goals/:environment', (c) => c.json([]));
  app.post('/flags/events/*', (c) => c.body(null, 202));
};
