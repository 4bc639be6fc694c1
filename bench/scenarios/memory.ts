import { visitEveryArea } from '../../e2e/visitEveryArea.ts';
import { scenario, type Run } from '../browserRun.ts';

const metrics = {
  heapGrowth: { name: 'heap after ten sessions, against that after two', unit: '%', limit: 110 },
};

async function run({ page, protocol, sandbox }: Run) {
  await protocol.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.goto(sandbox.url);
  const heapSizes: number[] = [];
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
  }
  return { heapGrowth: (heapSizes[9] / heapSizes[1]) * 100 };
}

export default scenario({ metrics, run });
