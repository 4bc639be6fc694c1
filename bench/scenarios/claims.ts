import { p95FrameTime, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  claimsList: { name: 'list of 3,000 claims opens', unit: 'ms', limit: 400 },
  claimsFrame: { name: 'frame while it scrolls, 95th percentile', unit: 'ms', limit: 20 },
  claimsFilter: { name: 'filter is applied to it', unit: 'ms', limit: 145 },
};

const list = '[data-testid="filtered-claims-list"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Grace/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  const seeAll = page.getByRole('link', { name: 'See all' });
  await seeAll.waitFor();
  await page.waitForTimeout(1000);

  const claimsList = await timed(page, `${list} [data-testid="claim-card-heading"]`, () => seeAll.click());
  await page.waitForTimeout(1000);
  const claimsFrame = await p95FrameTime(page, list);

  await page.getByRole('button', { name: 'Claims Filters' }).click();
  await page.getByRole('checkbox', { name: 'Dental' }).click();
  await page.waitForTimeout(1000);
  const claimsFilter = await timed(
    page,
    'body:not(:has([data-testid="filter-categories"])) [role="status"]',
    () => page.getByTestId('filter-apply-btn').click(),
  );
  return { claimsList, claimsFrame, claimsFilter };
}

export default scenario({ metrics, run });
