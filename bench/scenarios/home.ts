import { p95FrameTime, scenario, signIn, timed, type Run } from '../browserRun.ts';
import { watchLayoutShift } from '../layoutShift.ts';

const metrics = {
  homeRequests: { name: 'from the dashboard’s first request to its last', unit: 'ms', limit: 200 },
  homeShift: { name: 'layout shift while it loads', unit: 'thousandths', limit: 100 },
  homeTab: { name: 'it opens again with cached data', unit: 'ms', limit: 235 },
  coverageTab: { name: 'coverage tab opens with cached data', unit: 'ms', limit: 150 },
  historyOpens: { name: 'history of 1,000 transactions opens', unit: 'ms', limit: 400 },
  historyFrame: { name: 'frame while it scrolls, 95th percentile', unit: 'ms', limit: 20 },
};

const endpoints = ['claims', 'tiered-spending', 'spendingaccounts', 'engagementOpportunities'];
const ring = '[data-testid="progress-ring"]';
const claimCard = '[data-testid="home-claims-section"] [data-testid="claim-card-heading"]';
const coverageCard = '[data-testid="CoverageCard"]';
const history = '[data-testid="spending-transaction-history"]';

async function run(context: Run) {
  const { page, sandbox } = context;
  const openTab = (name: string) => () => page.getByRole('tab', { name }).click();

  // Longer than `signIn` waits, so the placeholders are still on screen after it.
  for (const endpoint of endpoints) sandbox.control.behave({ path: `*/${endpoint}`, delay: 6000, times: 1 });
  await signIn(context, /Grace/);
  const layoutShift = await watchLayoutShift(page);
  await page.locator(ring).first().waitFor();
  const homeShift = (await layoutShift()) * 1000;

  const starts = await page.evaluate(
    (paths) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name }) => paths.some((path) => name.endsWith(`/${path}`)))
        .map(({ startTime }) => startTime),
    endpoints,
  );
  if (starts.length < endpoints.length) throw new Error('The dashboard did not send all of its requests.');
  const homeRequests = Math.max(...starts) - Math.min(...starts);

  await timed(page, coverageCard, openTab('Coverage'));
  await page.waitForTimeout(1500);
  const homeTab = await timed(page, claimCard, openTab('Home'));
  await page.waitForTimeout(1500);
  const coverageTab = await timed(page, coverageCard, openTab('Coverage'));

  await openTab('Home')();
  await page.getByRole('button', { name: 'Health Savings Account' }).click();
  await page.waitForTimeout(1000);
  const historyOpens = await timed(page, `${history} [data-testid="hsa-transaction"]`, () =>
    page.getByRole('button', { name: 'View Full History' }).click(),
  );
  await page.waitForTimeout(1000);
  const historyFrame = await p95FrameTime(page, history);
  return { homeRequests, homeShift, homeTab, coverageTab, historyOpens, historyFrame };
}

export default scenario({ metrics, run });
