import { p95FrameTime, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  priorAuthList: { name: 'list of 500 prior authorizations opens', unit: 'ms', limit: 200 },
  priorAuthFrame: { name: 'frame while it scrolls, 95th percentile', unit: 'ms', limit: 20 },
};

const list = '[data-testid="prior-auth-list"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Grace/);
  const section = page.getByTestId('home-prior-auth-section');
  await section
    .getByRole('button', { name: /Request ID/ })
    .first()
    .waitFor();
  const seeAll = section.getByRole('link');
  await seeAll.scrollIntoViewIfNeeded();
  await page.waitForTimeout(1000);

  const priorAuthList = await timed(page, `${list} [role="listitem"]`, () => seeAll.click());
  await page.waitForTimeout(1000);
  return { priorAuthList, priorAuthFrame: await p95FrameTime(page, list) };
}

export default scenario({ metrics, run });
