import type { Page } from '@playwright/test';

import { heapSnapshot } from '../../e2e/pageMemory.ts';
import { visitEveryArea } from '../../e2e/visitEveryArea.ts';
import { scenario, type Run } from '../browserRun.ts';

const metrics = {
  heapGrowth: { name: 'heap after ten sessions, against that after two', unit: '%' },
  dataGrowth: { name: 'the same without compiled code', unit: '%', limit: 110 },
};

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/**
 * The size of the heap's JavaScript values. V8 keeps optimizing functions as they get hot, so its compiled code
 * grows for many sessions without any leak. Native nodes belong to the browser, outside the JavaScript heap.
 */
async function dataSize(page: Page): Promise<number> {
  const { snapshot, nodes }: HeapSnapshot = JSON.parse(await heapSnapshot(page));
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta;
  const [typeField, sizeField] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let size = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!['code', 'native'].includes(types[nodes[node + typeField]])) size += nodes[node + sizeField];
  }
  return size;
}

async function run({ page, protocol, sandbox }: Run) {
  await protocol.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.goto(sandbox.url);
  const heapSizes: number[] = [];
  const dataSizes: number[] = [];
  for (let session = 0; session < 10; session += 1) {
    const opening = page.waitForEvent('popup');
    await page.getByTestId('login-nembra-btn').click();
    await (await opening).getByRole('button', { name: /Elena/ }).click();
    await visitEveryArea(page);
    await page.getByTestId('home-account-btn').click();
    await page.getByTestId('account-settings-logout').click();
    await page.getByTestId('login-nembra-btn').waitFor();
    await protocol.send('HeapProfiler.collectGarbage');
    heapSizes.push((await protocol.send('Runtime.getHeapUsage')).usedSize);
    if (session === 1 || session === 9) dataSizes.push(await dataSize(page));
  }
  return { heapGrowth: (heapSizes[9] / heapSizes[1]) * 100, dataGrowth: (dataSizes[1] / dataSizes[0]) * 100 };
}

export default scenario({ metrics, run });
