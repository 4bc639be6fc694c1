import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

import { createSandbox } from '../app.ts';

const folder = mkdtempSync(join(tmpdir(), 'site-'));
const script = 'main-0123456789abcdef0123456789abcdef.js';
writeFileSync(join(folder, 'index.html'), '<p>application</p>');
writeFileSync(join(folder, script), 'fetch("http://localhost:8787/api")');
afterAll(() => rmSync(folder, { recursive: true }));

const { fetch } = createSandbox({ siteFolder: folder });
const ask = (path: string, headers?: HeadersInit) =>
  fetch(new Request(`http://localhost:9000${path}`, { headers }));

describe('the browser build', () => {
  it('is compressed, kept by the browser, and talks to the server that it comes from', async () => {
    const response = await ask(`/${script}`, { 'Accept-Encoding': 'gzip, br' });
    expect(response.headers.get('Cache-Control')).toContain('immutable');
    expect(response.headers.get('Content-Encoding')).toBe('br');
    const text = brotliDecompressSync(Buffer.from(await response.arrayBuffer())).toString();
    expect(text).toBe('fetch("http://localhost:9000/api")');
  });

  it('opens its start page for every address that is no file', async () => {
    const start = await ask('/nembra_auth/callback?code=1');
    expect(await start.text()).toBe('<p>application</p>');
    expect(start.headers.get('Cache-Control')).toBe('no-cache');
    expect(start.headers.get('Content-Security-Policy')).toContain("default-src 'self'");
    const again = await ask('/', { 'If-None-Match': start.headers.get('ETag') ?? '' });
    expect(again.status).toBe(304);
  });

  it.each(['/missing.js', '/api/missing', '/..%2f..%2f..%2fetc%2fhosts.txt'])('has no %s', async (path) => {
    expect((await ask(path)).status).toBe(404);
  });
});
