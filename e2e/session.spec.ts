import { expect, test } from './application';

const tabsOf = {
  'Rosa Delgado': ['Home', 'Claims', 'Coverage', 'Find Care', 'Pharmacy'],
  'Jordan Avery': ['Home', 'Claims', 'Coverage', 'Find Care'],
  'Priya Raman': ['Home', 'Claims', 'Coverage', 'Find Rx', 'Pharmacy'],
  'Samuel Okafor': ['Home', 'Claims', 'Coverage', 'Find Care', 'Pharmacy'],
};

for (const [member, tabs] of Object.entries(tabsOf)) {
  test(`${member} sees the tabs of the own benefits and signs out`, async ({ application }) => {
    const { page, signIn, signOut } = application;
    await signIn(new RegExp(member));
    await expect(page.getByRole('tab')).toHaveText(tabs);
    for (const tab of tabs) await page.getByRole('tab', { name: tab, exact: true }).click();
    await signOut();
    await expect(page.getByText('Your session has ended')).toBeHidden();
  });
}

test('a member changes to another plan, and comes back from one that fails', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('home-plan-line')).toContainText('PDENT');

  await page.getByTestId('home-plan-line').click();
  await page
    .getByRole('radio', { name: /Broken|PPO\+/ })
    .last()
    .click();
  await expect(page.getByTestId('plan-selection-error')).toBeVisible();
  await page.getByTestId('navigate-back-btn').click();
  await expect(page.getByTestId('home-plan-line')).toContainText('PDENT');
});

test('a session without a touch ends after eight minutes, and the member is told why', async ({
  application,
}) => {
  const { page, signIn } = application;
  await page.clock.install();
  await signIn(/Jordan/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.clock.fastForward('07:30');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.clock.fastForward('07:30');
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.clock.fastForward('00:31');
  await expect(page.getByText('Your session has ended')).toBeVisible();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
});

test('a refused refresh of the tokens ends the session once', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Rosa/);
  control.behave({ path: '/oauth/token', answer: 'unauthorized' });
  control.expireAccessTokens();
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByTestId('token-refresh-fail-container')).toBeVisible();
  await page.getByRole('button', { name: 'Return to Login' }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('a sign-in that the member gives up says nothing; one that fails says so each time', async ({
  application,
}) => {
  const { page, control, address } = application;
  await page.goto(address);
  const button = page.getByTestId('login-nembra-btn');
  const answer = async (name: RegExp) => {
    const opening = page.waitForEvent('popup');
    await button.click();
    await (await opening).getByText(name).first().click();
    await expect(button).toBeEnabled();
  };
  await answer(/Cancel/);
  await expect(page.getByRole('alert')).toBeHidden();

  control.behave({ path: '/api/home', answer: 'error' });
  for (let failures = 0; failures < 2; failures += 1) {
    await answer(/Jordan/);
    await expect(page.getByText('Something went wrong. Try again or come back later.')).toBeVisible();
    await page.getByRole('button', { name: /close|dismiss/i }).click();
  }
});

test('a server that is away leaves a way to try again', async ({ application }) => {
  const { page, control, address } = application;
  control.behave({ path: '/api/baseResources/*', answer: 'drop' });
  await page.goto(address);
  await expect(page.getByTestId('login-screen-error')).toBeVisible();
  control.behaveNormally();
  await page.getByRole('button', { name: /refresh/i }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
});

test('a server that refuses this version leads to the store', async ({ application }) => {
  const { page, control, address } = application;
  control.behave({ path: '/api/baseResources/*', answer: 'updateRequired' });
  await page.goto(address);
  const alert = page.getByRole('alertdialog', { name: 'Update Needed' });
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  const opening = page.waitForEvent('popup');
  await alert.getByRole('button', { name: 'Update' }).click();
  expect((await opening).url()).toContain('/store');
});

test('nothing of a member is left after the sign-out, nor told to others', async ({ application }) => {
  const { page, control, signIn, signOut } = application;
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await signIn(/Elena/);
  await signOut();

  const kept = await page.evaluate(async () => {
    const databases = await indexedDB.databases();
    return JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      databases,
      document.cookie,
      location.href,
    ]);
  });
  expect(kept).not.toMatch(/elena|whitaker|400218637|eyJ/i);

  const told = () => JSON.stringify(['analytics', 'monitoring', 'feedback'].map(control.recorded));
  await expect.poll(told).toContain('Logout');
  expect(told() + said.join()).not.toMatch(/elena|whitaker|eyJ/i);
});
