import { slowestFrame, type Run } from './browserRun.ts';

export const kitFigures = {
  kitDrawing: { name: '300 elements of the kit, to the same made by hand', unit: '%', limit: 125 },
  kitFrame: { name: 'frame while 1,000 cards scroll, 95th percentile', unit: 'ms', limit: 20 },
};

const pairs = 6;

/** Other work on the machine only ever adds, so the quick drawings tell more than the middle one. */
const lowerQuartile = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 4)];

/** How long the page has worked, in seconds. Time in which the machine did something else doesn't count. */
const worked = async (protocol: Run['protocol']): Promise<number> => {
  const { metrics } = await protocol.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN;
};

/** The interface kit on its own page, the gallery. */
export async function walkKit({
  page,
  protocol,
  sandbox,
}: Run): Promise<Record<keyof typeof kitFigures, number>> {
  await protocol.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(`${sandbox.address}/cost`);
  const draw = async (screen: 'kit' | 'plain') => {
    await page.getByRole('button', { name: 'nothing' }).click();
    const before = await worked(protocol);
    await page.getByRole('button', { name: screen, exact: true }).click();
    await page.getByTestId('drawn').waitFor();
    return (await worked(protocol)) - before;
  };
  const costs = { kit: [] as number[], plain: [] as number[] };
  await draw('kit');
  await draw('plain');
  for (let pair = 0; pair < pairs; pair += 1) {
    for (const screen of ['kit', 'plain'] as const) costs[screen].push(await draw(screen));
  }

  await page.goto(`${sandbox.address}/list`);
  await page.getByText('Lakeside Family Medicine').first().waitFor();
  await page.waitForTimeout(1000);
  const kitFrame = await slowestFrame(page, '[data-testid="long-list"]');
  return { kitDrawing: (lowerQuartile(costs.kit) / lowerQuartile(costs.plain)) * 100, kitFrame };
}
