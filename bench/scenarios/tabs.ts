import { scenario, timed, timedFromPopup, type Run } from '../browserRun.ts';

const cached = (tab: string) => ({ name: `${tab} tab opens with cached data`, unit: 'ms', limit: 150 });

const metrics = {
  dashboardFilled: { name: 'from choosing a member to the filled dashboard', unit: 'ms', limit: 1000 },
  claims: cached('claims'),
  'find-care': cached('find care'),
  pharmacy: cached('pharmacy'),
};

/** What each tab shows once it has its data. The home and coverage tabs are in the home scenario. */
const content = {
  claims: '[data-testid="screen-Claims"] [data-testid^="claim-card-status-4"]',
  'find-care': '[data-testid="screen-FindCareDashboard"] [role="link"]',
  pharmacy: '[data-testid="screen-Pharmacy"] [data-testid="card-inner-container"]',
};

async function run({ page, sandbox }: Run) {
  await page.goto(sandbox.url);
  await page.waitForTimeout(3000);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  const member = (await opening).getByRole('button', { name: /Elena/ });
  await member.waitFor();
  await page.waitForTimeout(1000);
  const dashboardFilled = await timedFromPopup(page, '[data-testid^="claim-card-status-4"]', member);
  await page.waitForTimeout(4000);

  const times = { claims: 0, 'find-care': 0, pharmacy: 0 };
  // The first pass fills the caches.
  for (let pass = 0; pass < 2; pass += 1) {
    for (const tab of ['claims', 'find-care', 'pharmacy'] as const) {
      times[tab] = await timed(page, content[tab], () => page.getByTestId(`bottom-tab-${tab}`).click());
      await page.waitForTimeout(1500);
    }
  }
  return { dashboardFilled, ...times };
}

export default scenario({ metrics, run });
