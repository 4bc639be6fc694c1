import { globSync, readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import { chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';
import { findBrowser, installBrowser } from '../scripts/browser.ts';
import { buildForBrowser, buildGallery, galleryFolder } from '../scripts/browserBuild.ts';
import { nativePlatforms, releaseBytecodeSize } from '../scripts/nativeBundle.ts';

import type { Metric, Run, Scenario } from './browserRun.ts';
import { kitMetrics, measureKit } from './kit.ts';

/**
 * `npm run bench` measures the current build. `npm run bench -- claims messages` runs only those scenarios,
 * `--against FOLDER` compares with another web build, `--site FOLDER` measures that build instead of building one.
 */
const { values: options, positionals: only } = parseArgs({
  allowPositionals: true,
  options: {
    against: { type: 'string' },
    site: { type: 'string' },
    rounds: { type: 'string', default: '7' },
  },
});
const rounds = Number(options.rounds);
const isWanted = (name: string) => only.length === 0 || only.includes(name);

/** CPU throttling rate: phones are slower than the benchmark machine. */
const slowdown = 4;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** The sandbox compresses each file on first request, which a real host does ahead of time. */
const warmUp = (folder: string, url: string) =>
  Promise.all(
    globSync('**/*.{js,css,html}', { cwd: folder }).map(async (path) =>
      (await fetch(`${url}/${path}`, { headers: { 'Accept-Encoding': 'br' } })).arrayBuffer(),
    ),
  );

const measure = async <Values>(
  siteFolder: string,
  runScenario: (run: Run) => Promise<Values>,
): Promise<Values> => {
  const sandbox = await startSandbox(0, { siteFolder });
  await warmUp(siteFolder, sandbox.url);
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--disable-background-networking', '--disable-component-update'],
  });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    const protocol = await page.context().newCDPSession(page);
    await protocol.send('Network.enable');
    await protocol.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return await runScenario({ page, protocol, sandbox });
  } finally {
    await browser.close();
    await sandbox.stop();
  }
};

const compare = async <Name extends string>(
  builds: string[],
  metrics: Record<Name, Metric>,
  runScenario: (run: Run) => Promise<Record<Name, number>>,
) => {
  const results = builds.map(() => [] as Record<Name, number>[]);
  for (let round = 0; round < rounds; round += 1) {
    // Alternate between the builds, so that background load affects them equally.
    for (const [index, folder] of builds.entries()) results[index].push(await measure(folder, runScenario));
  }

  for (const [key, { name, unit, limit }] of Object.entries<Metric>(metrics)) {
    const values = results.map((runs) => median(runs.map((values) => values[key as Name])));
    const [current, other] = values;
    const texts = values.map((value) => `${Math.round(value)} ${unit}`).join('  against ');
    const ratio = other ? `  (${(current / other).toFixed(2)})` : '';
    const limitText =
      limit !== undefined ? `  at most ${limit} ${unit}${current > limit ? ': TOO MUCH' : ''}` : '';
    console.log(`${name}: ${texts}${ratio}${limitText}`);
  }
};

installBrowser();
if (!options.site) await buildForBrowser();
const builds = [options.site ?? 'dist', ...(options.against ? [options.against] : [])];
for (const file of readdirSync(new URL('scenarios', import.meta.url))) {
  if (!isWanted(file.replace('.ts', ''))) continue;
  const { metrics, run }: Scenario = (await import(`./scenarios/${file}`)).default;
  await compare(builds, metrics, run);
}
if (isWanted('kit')) {
  await buildGallery();
  await compare([galleryFolder], kitMetrics, measureKit);
}
if (isWanted('hermes')) {
  for (const platform of nativePlatforms) {
    console.log(`Hermes bytecode, ${platform}: ${await releaseBytecodeSize(platform)}  at most 6.5 MB`);
  }
}
process.exit(0);
