import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

const compressible = /^(text|application\/json|image\/svg|font\/ttf)/;

export type Encoding = 'br' | 'gzip' | 'identity';

export interface SiteFile {
  type: string;
  tag: string;
  bodies: Partial<Record<Encoding, Buffer<ArrayBuffer>>> & { identity: Buffer<ArrayBuffer> };
}

const brotli = promisify(brotliCompress);
const zip = promisify(gzip);

const compress = async (content: Buffer<ArrayBuffer>): Promise<SiteFile['bodies']> => {
  const params = { [constants.BROTLI_PARAM_QUALITY]: 9, [constants.BROTLI_PARAM_SIZE_HINT]: content.length };
  const [br, gz] = await Promise.all([brotli(content, { params }), zip(content, { level: 9 })]);
  return { identity: content, br: Buffer.from(br), gzip: Buffer.from(gz) };
};

/** Reads files from a folder. Each is compressed once and cached until it changes on disk. */
export const createSite = (folder: string, transform: (text: string) => string) => {
  const cache = new Map<string, { changedAt: number; file: Promise<SiteFile> }>();

  const load = async (path: string): Promise<SiteFile> => {
    const type = types[extname(path)] ?? 'application/octet-stream';
    const raw = await readFile(path);
    const content = /javascript|html/.test(type) ? Buffer.from(transform(raw.toString())) : Buffer.from(raw);
    const bodies = compressible.test(type) ? await compress(content) : { identity: content };
    return {
      type,
      tag: `"${createHash('sha256').update(content).digest('base64url').slice(0, 16)}"`,
      bodies,
    };
  };

  return async (urlPath: string): Promise<SiteFile | undefined> => {
    // Normalize as an absolute path first, so ".." can't escape the folder.
    const path = join(folder, normalize(join('/', urlPath)));
    const found = await stat(path).catch(() => undefined);
    if (!found?.isFile()) return undefined;
    const cached = cache.get(path);
    if (cached?.changedAt === found.mtimeMs) return cached.file;
    const file = load(path);
    cache.set(path, { changedAt: found.mtimeMs, file });
    return file;
  };
};
