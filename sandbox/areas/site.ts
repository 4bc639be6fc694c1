import { html } from 'hono/html';

import { sandboxBaseUrl } from '../../src/resources/samples/session/urls.ts';
import { encodingFor } from '../compression.ts';
import { page } from '../pages/page.ts';
import { originOf } from '../request.ts';
import { createSite, type SiteFile } from '../siteFiles.ts';

import type { ServiceArea } from './area.ts';

/** Allows partner pages in frames and in-memory documents and images. Scripts are same-origin only. */
const contentPolicy = [
  "default-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: https:",
  "font-src 'self' data:",
  "connect-src 'self' data: blob: http://localhost:* http://127.0.0.1:*",
  "frame-src 'self' data: blob: http: https:",
  "frame-ancestors 'self'",
  "worker-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'self'",
].join('; ');

const noBuildPage = page({
  title: 'Sandbox',
  content: html`<h1>The sandbox is running</h1>
    <p>No web build found. <a href="/control">Open the control page</a></p>`,
});

/** Files with a content hash in their name are immutable. */
const isHashed = (path: string) => /[.-][\da-f]{16,}\.\w+$/.test(path);

const respond = async (request: Request, path: string, file: SiteFile) => {
  const headers = new Headers({
    'Content-Type': file.type,
    'Cache-Control': isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: file.tag,
    Vary: 'Accept-Encoding',
    'X-Content-Type-Options': 'nosniff',
  });
  if (file.type.startsWith('text/html')) headers.set('Content-Security-Policy', contentPolicy);
  if (request.headers.get('If-None-Match') === file.tag) return new Response(null, { status: 304, headers });
  const encoding = encodingFor(request);
  if (!encoding || !file.compressed) return new Response(file.content, { headers });
  headers.set('Content-Encoding', encoding);
  return new Response(await file.compressed(encoding), { headers });
};

/** Serves the web build. Paths that don't match a file fall back to index.html. */
export const site: ServiceArea = (app, world) => {
  const readers = new Map<string, ReturnType<typeof createSite>>();

  /** The build has the default sandbox URL baked in, so replace it with the actual origin. */
  const readerFor = (origin: string) => {
    const transform = (text: string) => text.replaceAll(sandboxBaseUrl, origin);
    const reader = readers.get(origin) ?? createSite(world.siteFolder, transform);
    readers.set(origin, reader);
    return reader;
  };

  app.get('*', async (c, next) => {
    if (/^\/(api|oauth|am|flags|telemetry|control)\//.test(c.req.path)) return next();
    const read = readerFor(originOf(c));
    const path = decodeURI(c.req.path);
    const file = (await read(path)) ?? (await read(`${path}.html`));
    if (file) return respond(c.req.raw, path, file);
    if (/\.\w+$/.test(path)) return next();
    const index = await read('/index.html');
    return index ? respond(c.req.raw, '/index.html', index) : c.html(noBuildPage);
  });
};
