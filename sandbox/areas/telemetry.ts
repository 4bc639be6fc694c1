import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

/** Collects analytics, monitoring and feedback events, sent singly or in batches. */
export const telemetry: ServiceArea = (app, world) => {
  app.post('/telemetry/:kind{analytics|monitoring|feedback}', async (c) => {
    // A page that is unloading sends its last events as text/plain.
    const body: unknown = JSON.parse(await c.req.text());
    record(world, c.req.param('kind'), Array.isArray(body) ? body : [body]);
    return c.body(null, 204);
  });
};
