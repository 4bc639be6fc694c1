import { html } from 'hono/html';

import { sandboxAddress } from '../../src/resources/samples/session/addresses.ts';
import { page } from '../pages/page.ts';
import { createSite, type Encoding, type SiteFile } from '../siteFiles.ts';

import type { ServiceArea } from './area.ts';

/** Pages of partners open in frames, documents and pictures from memory; code comes from here alone. */
const contentPolicy = [
  "default-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: https:",
  "font-src 'self' data:",
  "connect-src 'self' data: blob: http://localhost:* http://127.0.0.1:*",
  "frame-src 'self' data: blob: http: https:",
  "worker-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'self'",
].join('; ');

const missing = page({
  title: 'Sandbox',
  content: html`<h1>The sandbox is running</h1>
    <p>There is no browser build of the application here yet. <a href="/control">Steer the sandbox</a></p>`,
});

const encodingFor = (accepted: string, { bodies }: SiteFile): Encoding =>
  (['br', 'gzip'] as const).find((encoding) => bodies[encoding] && accepted.includes(encoding)) ?? 'identity';

/** A name that holds a hash of its content never changes its meaning. */
const isHashed = (path: string) => /[.-][\da-f]{16,}\.\w+$/.test(path);

const respond = (request: Request, path: string, file: SiteFile) => {
  const headers = new Headers({
    'Content-Type': file.type,
    'Cache-Control': isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: file.tag,
    Vary: 'Accept-Encoding',
    'X-Content-Type-Options': 'nosniff',
  });
  if (file.type.startsWith('text/html')) headers.set('Content-Security-Policy', contentPolicy);
  if (request.headers.get('If-None-Match') === file.tag) return new Response(null, { status: 304, headers });
  const encoding = encodingFor(request.headers.get('Accept-Encoding') ?? '', file);
  if (encoding !== 'identity') headers.set('Content-Encoding', encoding);
  return new Response(file.bodies[encoding], { headers });
};

/** The browser build of the application. Addresses that are no file belong to the application's own pages. */
export const site: ServiceArea = (app, world) => {
  const readers = new Map<string, ReturnType<typeof createSite>>();

  /** The build talks to the default address; served from another one, it has to talk to that. */
  const readerFor = (origin: string) => {
    const adapt = (text: string) => text.replaceAll(sandboxAddress, origin);
    const reader = readers.get(origin) ?? createSite(world.siteFolder, adapt);
    readers.set(origin, reader);
    return reader;
  };

  app.get('*', async (c, next) => {
    if (/^\/(api|oauth|am|flags|telemetry|control)\//.test(c.req.path)) return next();
    const read = readerFor(new URL(c.req.url).origin);
    const path = decodeURI(c.req.path);
    const file = await read(path);
    if (file) return respond(c.req.raw, path, file);
    if (/\.\w+$/.test(path)) return next();
    const start = await read('/index.html');
    return start ? respond(c.req.raw, '/index.html', start) : c.html(missing);
  });
};
