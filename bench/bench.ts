import { chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';
import { requireBrowser } from '../scripts/browser.ts';
import { buildForBrowser } from '../scripts/browserBuild.ts';

import { hermesSizes } from './hermes.ts';
import { figures, walk, type FigureName } from './measures.ts';

const rounds = 7;
/** Phones are slower than the machine that measures. */
const slowdown = 4;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const measure = async (siteFolder: string) => {
  const sandbox = await startSandbox(0, { siteFolder });
  const browser = await chromium.launch({
    executablePath: requireBrowser(),
    args: ['--disable-background-networking', '--disable-component-update'],
  });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    const protocol = await page.context().newCDPSession(page);
    await protocol.send('Network.enable');
    await protocol.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return await walk({ page, protocol, sandbox });
  } finally {
    await browser.close();
    await sandbox.stop();
  }
};

/** `npm run bench` measures the present build, `npm run bench -- FOLDER` another build beside it. */
const builds = ['dist', ...process.argv.slice(2)];
await buildForBrowser();

const results = builds.map(() => [] as Record<FigureName, number>[]);
for (let round = 0; round < rounds; round += 1) {
  // In turns, so that whatever else the machine does meets both.
  for (const [index, folder] of builds.entries()) results[index].push(await measure(folder));
}

for (const [key, { name, unit, ...figure }] of Object.entries(figures)) {
  const values = results.map((walks) => median(walks.map((values) => values[key as FigureName])));
  const [present, other] = values;
  const texts = values.map((value) => `${Math.round(value)} ${unit}`).join('  against ');
  const ratio = other ? `  (${(present / other).toFixed(2)})` : '';
  const limit =
    'limit' in figure ? `  at most ${figure.limit} ${unit}${present > figure.limit ? ': TOO MUCH' : ''}` : '';
  console.log(`${name}: ${texts}${ratio}${limit}`);
}
for (const [platform, size] of Object.entries(await hermesSizes())) {
  console.log(`Hermes bytecode, ${platform}: ${(size / 1e6).toFixed(2)} MB  at most 8 MB`);
}
process.exit(0);
