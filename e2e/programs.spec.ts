import { expect, test } from './application';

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
