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
const get = (path: string, headers?: HeadersInit) =>
  fetch(new Request(`http://localhost:9000${path}`, { headers }));

describe('the web build', () => {
  it('is compressed, cacheable and rewritten to call the origin that serves it', async () => {
    const response = await get(`/${script}`, { 'Accept-Encoding': 'gzip, br' });
    expect(response.headers.get('Cache-Control')).toContain('immutable');
    expect(response.headers.get('Content-Encoding')).toBe('br');
    const text = brotliDecompressSync(Buffer.from(await response.arrayBuffer())).toString();
    expect(text).toBe('fetch("http://localhost:9000/api")');
  });

  it('falls back to index.html for paths that are not files', async () => {
    const index = await get('/nembra_auth/callback?code=1');
    expect(await index.text()).toBe('<p>application</p>');
    expect(index.headers.get('Cache-Control')).toBe('no-cache');
    expect(index.headers.get('Content-Security-Policy')).toContain("default-src 'self'");
    const again = await get('/', { 'If-None-Match': index.headers.get('ETag') ?? '' });
    expect(again.status).toBe(304);
  });

  it.each(['/missing.js', '/api/missing', '/..%2f..%2f..%2fetc%2fhosts.txt'])(
    'returns 404 for %s',
    async (path) => {
      expect((await get(path)).status).toBe(404);
    },
  );
});
