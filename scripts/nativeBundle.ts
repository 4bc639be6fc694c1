import { execFile } from 'node:child_process';
import { mkdtemp, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

import { tools } from './tools.ts';

export const nativePlatforms = ['android', 'ios'] as const;

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
const hermesc = `node_modules/hermes-compiler/hermesc/${compilers[process.platform] ?? 'linux64-bin/hermesc'}`;
/** On Linux, hermes-compiler has a program for x64 alone: none for a container on an ARM Mac. */
const canCompile = process.platform !== 'linux' || process.arch === 'x64';

const run = (program: string, parameters: string[]) =>
  promisify(execFile)(program, parameters, { env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' } });

/**
 * Bundles and compiles the app as Gradle's and Xcode's release builds do, and describes the size of the Hermes
 * bytecode. They neither minify nor tree shake, and the debug info goes into the source map.
 */
export async function releaseBytecodeSize(platform: (typeof nativePlatforms)[number]): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), `bundle-${platform}-`));
  const bundle = join(folder, 'index.js');
  const bytecode = join(folder, 'index.hbc');
  try {
    const options = `--platform ${platform} --dev false --minify false`.split(' ');
    const outputs = ['--bundle-output', bundle, '--assets-dest', folder];
    await run(process.execPath, [tools.expo, 'export:embed', ...options, ...outputs]);
    if (!canCompile) return `not compiled (no compiler for Linux on ${process.arch})`;
    await run(hermesc, ['-w', '-emit-binary', '-O', '-output-source-map', '-out', bytecode, bundle]);
    return `${((await stat(bytecode)).size / 1e6).toFixed(2)} MB`;
  } finally {
    await rm(folder, { recursive: true });
  }
}
