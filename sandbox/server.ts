import { serve } from '@hono/node-server';

import { createSandbox } from './app.ts';

const port = Number(process.env.SANDBOX_PORT ?? 8787);
const sandbox = createSandbox();

const server = serve({ fetch: sandbox.fetch, port }, (info) => {
  console.log(`Sandbox: http://localhost:${info.port}`);
});

server.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken. SANDBOX_PORT=0 takes a free one.` : error.message);
  process.exit(1);
});
