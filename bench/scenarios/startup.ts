import { paintTime, scenario, timedFromPopup, type Run } from '../browserRun.ts';

const metrics = {
  signInReady: { name: 'until the sign-in button can be pressed', unit: 'ms', limit: 1800 },
  dashboardFrame: { name: "from choosing a member to the dashboard's frame", unit: 'ms' },
};

async function run({ page, sandbox }: Run) {
  await page.goto(sandbox.url, { waitUntil: 'commit' });
  const signInReady = await paintTime(page, '[data-testid="login-nembra-btn"]:not([aria-disabled="true"])');

  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  const member = (await opening).getByRole('button', { name: /Rosa/ });
  await member.waitFor();
  // A member takes a moment to sign in.
  await page.waitForTimeout(3000);
  const dashboardFrame = await timedFromPopup(page, '[data-testid="home-account-btn"]', member);
  return { signInReady, dashboardFrame };
}

export default scenario({ metrics, run });
