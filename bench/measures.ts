import { signIn, timed, type Run } from './browserRun.ts';
import { claimsMetrics, measureClaims } from './claims.ts';

export interface Metric {
  name: string;
  unit: string;
  /** The performance budget. */
  limit?: number;
}

/** Each run yields one value per metric; the report shows the median of several runs. */
export const metrics = {
  startUpCode: { name: 'start-up code, compressed', unit: 'kB', limit: 450 },
  signInReady: { name: 'until the sign-in button can be pressed', unit: 'ms', limit: 1800 },
  dashboard: { name: 'from the chosen member to the dashboard', unit: 'ms' },
  tabSwitch: { name: 'tab switch', unit: 'ms', limit: 400 },
  ...claimsMetrics,
} satisfies Record<string, Metric>;

export type MetricName = keyof typeof metrics;

export async function runScenario({ page, protocol, sandbox }: Run): Promise<Record<MetricName, number>> {
  let received = 0;
  const code = new Set<string>();
  protocol.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') code.add(requestId);
  });
  protocol.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (code.has(requestId)) received += encodedDataLength;
  });

  await page.goto(sandbox.url, { waitUntil: 'commit' });
  await page.waitForFunction(() => {
    const button = document.querySelector('[data-testid="login-nembra-btn"]');
    return button !== null && button.getAttribute('aria-disabled') !== 'true' && button.textContent !== '';
  });
  const signInReady = await page.evaluate(() => performance.now());
  const startUpCode = received / 1000;

  const chosen = Date.now();
  await signIn(page, /Rosa/);
  await page.getByTestId('home-plan-line').waitFor();
  const dashboard = Date.now() - chosen;
  await page.waitForTimeout(1000);

  const tabSwitch = await timed(
    page,
    '[role="tab"][aria-selected="true"] [data-testid="bottom-tab-coverage"]',
    () => page.getByRole('tab', { name: 'Coverage' }).click(),
  );
  return { startUpCode, signInReady, dashboard, tabSwitch, ...(await measureClaims(page)) };
}
