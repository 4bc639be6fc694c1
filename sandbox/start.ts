/*
 * Runs a sandbox as a real HTTP server on Node. One function starts it and hands back its URL, its
 * control and a way to stop it; the other wraps that for the command line, where a taken port
 * should end in a short message and not a stack trace.
 */
import type { AddressInfo } from 'node:net';

import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';

import { createSandbox } from './app.ts';
import { compressJson } from './compression.ts';
import type { SandboxOptions } from './world.ts';

/** Starts a new sandbox server. Port 0 picks a free port. Rejects if the port is in use. */
export const startSandbox = async (port: number, options?: Partial<SandboxOptions>) => {
  const { fetch, control } = createSandbox(options);

  const server = createAdaptorServer({
    fetch: async (request, env) => {
      try {
        return await compressJson(request, await fetch(request));
      } catch {
        // A failure in the handler or in compression drops the connection, so the client sees a
        // network error and not an error status. The return value tells the adaptor not to write a
        // response of its own.
        (env as HttpBindings).outgoing.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
  });

  // Listening reports failure through an event, not an exception, so the promise has to turn it
  // into a rejection.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, process.env.SANDBOX_HOST ?? '127.0.0.1', resolve);
  });

  const stop = () =>
    new Promise<void>((resolve) => {
      server.close(() => resolve());
      // Closing only refuses new connections and waits for the open ones, so a kept-alive one
      // would delay the stop.
      if ('closeAllConnections' in server) server.closeAllConnections();
    });
  // Read from the server, because a requested port of 0 is replaced by the one the system picks.
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, control, stop };
};

/** Starts the sandbox of a command, on `SANDBOX_PORT`, or explains why it can't. */
export const serveSandbox = async (options?: Partial<SandboxOptions>) => {
  const port = Number(process.env.SANDBOX_PORT ?? 8787);
  try {
    return await startSandbox(port, options);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is in use. Set SANDBOX_PORT=0 to pick a free port.`);
    process.exit(1);
  }
};
