import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';

/** The size in kB, with brotli, of the scripts that `index.html` of a web build loads. */
export function startupKilobytes(folder: string): number {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, path]) => join(folder, path));
  if (scripts.length === 0) throw new Error(`${folder}/index.html loads no script.`);
  const bytes = scripts.reduce((sum, path) => sum + brotliCompressSync(readFileSync(path)).length, 0);
  return Math.round(bytes / 1000);
}
