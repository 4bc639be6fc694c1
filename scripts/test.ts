import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { requireBrowser } from './browser.ts';
import { buildForBrowser, buildGallery, bundlerEnvironment } from './browserBuild.ts';

interface Step {
  name: string;
  run: () => Promise<void>;
}

const command =
  (line: string, env: NodeJS.ProcessEnv = process.env) =>
  async () => {
    const [program, ...rest] = line.split(' ');
    const child = spawn(program, rest, { env, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const keep = (chunk: Buffer) => (output += chunk.toString());
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    const status = await new Promise((resolve) => child.on('close', resolve));
    if (status !== 0) throw new Error(output);
  };

const work = await mkdtemp(join(tmpdir(), 'member-app-'));
const bundle = (platform: string) =>
  command(`expo export --platform ${platform} --output-dir ${work}/${platform}`, bundlerEnvironment);

/** What stands in one group runs side by side; the groups follow each other. */
const groups: Step[][] = [
  [
    { name: 'types', run: command('tsc --noEmit') },
    { name: 'lint', run: command('eslint .') },
    { name: 'format', run: command('prettier --check --log-level warn .') },
    { name: 'browser bundles', run: async () => (await buildForBrowser(), await buildGallery()) },
  ],
  [
    { name: 'unit and component tests', run: command('jest --ci --testTimeout=60000') },
    { name: 'Android and iOS bundles', run: async () => (await bundle('android')(), bundle('ios')()) },
    {
      name: 'native projects',
      run: command(
        `node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON scripts/nativeProjects.ts ${work}/native`,
      ),
    },
  ],
  [
    {
      name: 'browser tests',
      run: () => command('playwright test', { ...process.env, BROWSER_PATH: requireBrowser() })(),
    },
  ],
];

const results: boolean[] = [];
for (const group of groups) {
  await Promise.all(
    group.map(async ({ name, run }) => {
      const start = Date.now();
      try {
        await run();
        results.push(true);
        console.log(`ok      ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
      } catch (error) {
        results.push(false);
        console.log(`FAILED  ${name}\n${(error as Error).message}`);
      }
    }),
  );
}
await rm(work, { recursive: true, force: true });

const passed = results.filter(Boolean).length;
console.log(`${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
