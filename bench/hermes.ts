import { spawnSync } from 'node:child_process';
import { mkdtemp, rm, stat, glob } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { bundlerEnvironment } from '../scripts/browserBuild.ts';

/** The Hermes bytecode size per platform, in bytes. */
export async function hermesSizes(): Promise<Record<string, number>> {
  const sizes: Record<string, number> = {};
  for (const platform of ['android', 'ios']) {
    const folder = await mkdtemp(join(tmpdir(), `bundle-${platform}-`));
    spawnSync('expo', ['export', '--platform', platform, '--output-dir', folder], {
      env: bundlerEnvironment,
    });
    sizes[platform] = 0;
    for await (const file of glob(`${folder}/**/*.hbc`)) sizes[platform] += (await stat(file)).size;
    await rm(folder, { recursive: true });
  }
  return sizes;
}
