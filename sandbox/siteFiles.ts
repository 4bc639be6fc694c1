import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import { compress, type Encoding } from './compression.ts';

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

export interface SiteFile {
  type: string;
  tag: string;
  content: Buffer<ArrayBuffer>;
  /** Absent for types that are compressed already. */
  compressed?: (encoding: Encoding) => Promise<Buffer<ArrayBuffer>>;
}

/** By content hash and shared by all sandboxes of the process, since browser tests start one per test. */
const compressedBodies = new Map<string, Promise<Buffer<ArrayBuffer>>>();

const compressOnce = (tag: string, content: Buffer) => (encoding: Encoding) => {
  const body = compressedBodies.get(tag + encoding) ?? compress(content, encoding);
  compressedBodies.set(tag + encoding, body);
  return body;
};

/** Reads files from a folder. Each is compressed once and cached until it changes on disk. */
export const createSite = (folder: string, transform: (text: string) => string) => {
  const cache = new Map<string, { changedAt: number; file: Promise<SiteFile> }>();

  const load = async (path: string): Promise<SiteFile> => {
    const type = types[extname(path)] ?? 'application/octet-stream';
    const raw = await readFile(path);
    const content = /javascript|html/.test(type) ? Buffer.from(transform(raw.toString())) : Buffer.from(raw);
    const tag = `"${createHash('sha256').update(content).digest('base64url').slice(0, 16)}"`;
    return {
      type,
      tag,
      content,
      compressed: compressible.test(type) ? compressOnce(tag, content) : undefined,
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
