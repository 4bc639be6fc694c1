import { expect, test } from './application';

test('work in the payment portal keeps the session alive', async ({ application }) => {
  const { page, signIn } = application;
  const portal = page.getByTestId('payments-webview');
  const body = portal.contentFrame().locator('body');
  await page.clock.install();
  await signIn(/Elena/);
  await page.getByRole('button', { name: 'Make Payment' }).click();
  await expect(body).toContainText('Signed in as ELENA WHITAKER');

  const frame = (await (await portal.elementHandle())!.contentFrame())!;
  await page.clock.fastForward('07:30');
  await body.click();
  // The app looks a moment later where the focus has gone.
  await page.clock.runFor(1);
  for (let load = 0; load < 2; load += 1) {
    await page.clock.fastForward('07:30');
    await frame.goto(frame.url());
    await expect(body).toContainText('Signed in as ELENA WHITAKER');
  }
  await page.clock.fastForward('08:01');
  await expect(page.getByText('Your session has ended')).toBeVisible();
});

test('the payment portal and the wellness site open signed in, until sign-out', async ({ application }) => {
  const { page, url, signIn, signOut } = application;
  const back = () => page.getByRole('button', { name: 'Back' }).click();
  const frame = (testID: string) => page.getByTestId(testID).contentFrame();
  expect((await page.request.get(`${url}/oskel/payments`)).status()).toBe(403);

  await signIn(/Elena/);
  await page.getByRole('button', { name: 'Make Payment' }).click();
  await expect(frame('payments-webview').getByText('Signed in as ELENA WHITAKER')).toBeVisible();
  await back();

  await page.getByTestId('footer-link-FNY').click();
  await page.getByTestId('fennory-cta').click();
  await expect(frame('sso-web-view').getByRole('heading', { name: 'Fennory wellness' })).toBeVisible();
  expect((await page.context().cookies()).map(({ path }) => path).sort()).toEqual(['/', '/am']);
  await back();
  await back();

  await signOut();
  await expect.poll(() => page.context().cookies()).toEqual([]);
});

test('a partner that refuses frames opens in a tab of its own, signed in', async ({ application }) => {
  const { page, control, signIn } = application;
  for (const path of ['/oskel/payments', '/am/idpssoinitpost']) {
    control.behave({ path, headers: { 'X-Frame-Options': 'DENY' } });
  }
  const openTab = async () => {
    const opening = page.waitForEvent('popup');
    await page.getByRole('link', { name: 'Open in a New Tab' }).click();
    const tab = await opening;
    expect(await tab.evaluate(() => window.opener)).toBeNull();
    return tab;
  };
  await signIn(/Elena/);
  await page.getByRole('button', { name: 'Make Payment' }).click();
  await expect((await openTab()).getByText('Signed in as ELENA WHITAKER')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('footer-link-FNY').click();
  await page.getByTestId('fennory-cta').click();
  await expect((await openTab()).getByRole('heading', { name: 'Fennory wellness' })).toBeVisible();
});
