import { chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';
import { requireBrowser } from '../scripts/browser.ts';
import { buildForBrowser, buildGallery, galleryFolder } from '../scripts/browserBuild.ts';

import type { Run } from './browserRun.ts';
import { hermesSizes } from './hermes.ts';
import { kitFigures, walkKit } from './kit.ts';
import { type Figure, figures, walk } from './measures.ts';

const rounds = 7;
/** Phones are slower than the machine that measures. */
const slowdown = 4;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const measure = async <Values>(siteFolder: string, walk: (run: Run) => Promise<Values>): Promise<Values> => {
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

const compare = async <Name extends string>(
  builds: string[],
  figures: Record<Name, Figure>,
  walk: (run: Run) => Promise<Record<Name, number>>,
) => {
  const results = builds.map(() => [] as Record<Name, number>[]);
  for (let round = 0; round < rounds; round += 1) {
    // In turns, so that whatever else the machine does meets both.
    for (const [index, folder] of builds.entries()) results[index].push(await measure(folder, walk));
  }

  for (const [key, { name, unit, limit }] of Object.entries<Figure>(figures)) {
    const values = results.map((walks) => median(walks.map((values) => values[key as Name])));
    const [present, other] = values;
    const texts = values.map((value) => `${Math.round(value)} ${unit}`).join('  against ');
    const ratio = other ? `  (${(present / other).toFixed(2)})` : '';
    const most = limit ? `  at most ${limit} ${unit}${present > limit ? ': TOO MUCH' : ''}` : '';
    console.log(`${name}: ${texts}${ratio}${most}`);
  }
};

/** `npm run bench` measures the present build, `npm run bench -- FOLDER` another build beside it. */
await buildForBrowser();
await compare(['dist', ...process.argv.slice(2)], figures, walk);
await buildGallery();
await compare([galleryFolder], kitFigures, walkKit);
for (const [platform, size] of Object.entries(await hermesSizes())) {
  console.log(`Hermes bytecode, ${platform}: ${(size / 1e6).toFixed(2)} MB  at most 8 MB`);
}
process.exit(0);
