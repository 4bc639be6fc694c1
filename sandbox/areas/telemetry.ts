import { record } from '../recorder.ts';

import type { ServiceArea } from './area.ts';

/** Takes what the clients of analytics, monitoring and feedback send: one record or a list of them. */
export const telemetry: ServiceArea = (app, world) => {
  app.post('/telemetry/:kind{analytics|monitoring|feedback}', async (c) => {
    // A page that closes sends its last records as plain text.
    const body: unknown = JSON.parse(await c.req.text());
    record(world, c.req.param('kind'), Array.isArray(body) ? body : [body]);
    return c.body(null, 204);
  });
};
