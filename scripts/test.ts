import { spawn, spawnSync } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { installBrowser } from './browser.ts';
import { buildForBrowser, buildGallery } from './browserBuild.ts';
import { nativePlatforms, releaseBytecodeSize } from './nativeBundle.ts';
import { startupKilobytes } from './startupSize.ts';
import { tools } from './tools.ts';

interface Step {
  name: string;
  /** Resolves with the lines to report; throws if the step fails. */
  run: () => Promise<string[]>;
}

const maxStartupKilobytes = 320;

/** `npm test -- claims` runs only the tests whose path matches, with the runners' own output. */
const filters = process.argv.slice(2);
if (filters.length > 0) {
  const run = (...parameters: string[]) =>
    spawnSync(process.execPath, [...parameters, ...filters], { stdio: 'inherit' }).status === 0;
  const listing = [tools.playwright, 'test', '--list', '--pass-with-no-tests', ...filters];
  const { stdout } = spawnSync(process.execPath, listing, { encoding: 'utf8' });
  const hasBrowserTests = !stdout.includes('Total: 0 tests');
  // If neither runner has a matching test, Jest fails and says so.
  const unitTestsPass = run(tools.jest, `--passWithNoTests=${hasBrowserTests}`);
  if (hasBrowserTests) installBrowser();
  const browserTestsPass = !hasBrowserTests || run(tools.playwright, 'test');
  process.exit(unitTestsPass && browserTestsPass ? 0 : 1);
}

/** The closing counts of Jest and Playwright. */
const countsIn = (output: string): string[] =>
  stripVTControlCharacters(output).match(/^(Test Suites:|Tests:| +\d+ (passed|skipped|flaky)).*/gm) ?? [];

const command =
  (...parameters: string[]) =>
  async () => {
    const child = spawn(process.execPath, parameters, { stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const keep = (chunk: Buffer) => (output += chunk.toString());
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    const status = await new Promise((resolve) => child.on('close', resolve));
    if (status !== 0) throw new Error(output);
    return countsIn(output);
  };

async function buildAndWeigh() {
  await buildForBrowser();
  await buildGallery();
  const size = startupKilobytes('dist');
  const report = `Start-up code: ${size} kB with brotli (limit ${maxStartupKilobytes} kB)`;
  if (size > maxStartupKilobytes) throw new Error(report);
  return [report];
}

async function bundleForPhones() {
  const sizes: string[] = [];
  for (const platform of nativePlatforms) {
    sizes.push(`${platform} ${await releaseBytecodeSize(platform)}`);
  }
  return [`Hermes bytecode: ${sizes.join(', ')}`];
}

const work = await mkdtemp(join(tmpdir(), 'member-app-'));

/** The steps of a group run in parallel; the groups run one after another. */
const groups: Step[][] = [
  [
    { name: 'types', run: command(tools.tsc, '--noEmit') },
    { name: 'lint', run: command(tools.eslint, '--max-warnings', '0', '.') },
    { name: 'format', run: command(tools.prettier, '--check', '--log-level', 'warn', '.') },
    { name: 'browser bundles', run: buildAndWeigh },
  ],
  [
    { name: 'unit and component tests', run: command(tools.jest, '--ci') },
    { name: 'Android and iOS bundles', run: bundleForPhones },
    {
      name: 'native projects',
      run: command(...process.execArgv, 'scripts/checkNativeProjects.ts', join(work, 'native')),
    },
  ],
  [
    {
      name: 'browser tests',
      run: async () => {
        installBrowser();
        return command(tools.playwright, 'test', '--reporter=line,./e2e/tour/coverageReporter.ts')();
      },
    },
  ],
];

const results: boolean[] = [];
for (const group of groups) {
  await Promise.all(
    group.map(async ({ name, run }) => {
      const start = Date.now();
      try {
        const report = await run();
        results.push(true);
        console.log(`ok      ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
        report.forEach((line) => console.log(`        ${line.trim()}`));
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
