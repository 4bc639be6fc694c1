import { p95FrameTime, type Run } from './browserRun.ts';

export const kitMetrics = {
  kitRender: { name: '300 elements of the kit, to the same made by hand', unit: '%', limit: 125 },
  kitFrame: { name: 'frame while 1,000 cards scroll, 95th percentile', unit: 'ms', limit: 20 },
};

const pairs = 6;

/** Background load only ever adds time, so the lower quartile is more reliable than the median. */
const lowerQuartile = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 4)];

/** The page's total task duration in seconds of CPU time, which excludes other processes. */
const taskDuration = async (protocol: Run['protocol']): Promise<number> => {
  const { metrics } = await protocol.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN;
};

/** Measures the UI kit on the gallery page. */
export async function measureKit({
  page,
  protocol,
  sandbox,
}: Run): Promise<Record<keyof typeof kitMetrics, number>> {
  await protocol.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(`${sandbox.url}/cost`);
  const measureRender = async (screen: 'kit' | 'plain') => {
    await page.getByRole('button', { name: 'nothing' }).click();
    const before = await taskDuration(protocol);
    await page.getByRole('button', { name: screen, exact: true }).click();
    await page.getByTestId('render-complete').waitFor();
    return (await taskDuration(protocol)) - before;
  };
  const costs = { kit: [] as number[], plain: [] as number[] };
  await measureRender('kit');
  await measureRender('plain');
  for (let pair = 0; pair < pairs; pair += 1) {
    for (const screen of ['kit', 'plain'] as const) costs[screen].push(await measureRender(screen));
  }

  await page.goto(`${sandbox.url}/list`);
  await page.getByText('Lakeside Family Medicine').first().waitFor();
  await page.waitForTimeout(1000);
  const kitFrame = await p95FrameTime(page, '[data-testid="long-list"]');
  return { kitRender: (lowerQuartile(costs.kit) / lowerQuartile(costs.plain)) * 100, kitFrame };
}
