import type { Page } from '@playwright/test';

import { expect, test } from './application';

test('another site can frame no page of the application', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url.replace('localhost', '127.0.0.1')}/control`);
  for (const path of ['', 'nembra_auth/callback']) {
    await page.setContent(`<iframe src="${sandbox.url}/${path}"></iframe>`);
    await expect.poll(() => page.frames()[1].url()).toBe('chrome-error://chromewebdata/');
  }
});

test('the web build includes the license of its fonts', async ({ page, sandbox }) => {
  const license = await page.request.get(`${sandbox.url}/open-sans-license.txt`);
  expect(await license.text()).toContain('SIL OPEN FONT LICENSE');
});

/** Replaces the page by one whose scripts have other URLs. */
const release = (page: Page) =>
  page.route(/^http:\/\/[^/]+\/($|_expo\/static\/js\/new\/)/, async (route) => {
    const response = await route.fetch({ url: route.request().url().replace('/js/new/', '/js/web/') });
    const body = (await response.text()).replaceAll('/js/web/', '/js/new/');
    return route.fulfill({ response, body });
  });

// Areas may still be loading when a test ends.
test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

test('a page that was open before a release gets into an area that it has yet to load', async ({
  application,
}) => {
  const { page, signIn, url } = application;
  // Includes the tabs, which load in the background.
  const tabs = page.waitForResponse(/signedIn/);
  await page.goto(url);
  await tabs;
  await release(page);
  await page.route('**/_expo/static/js/web/*', (route) => route.fulfill({ status: 404 }));
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await expect(page.getByRole('link', { name: 'See all' })).toBeVisible();
});

test('a release reloads the page once, when a member returns to the sign-in screen', async ({
  application,
  context,
}) => {
  const { page, control, url, signIn, signOut } = application;
  let loads = 0;
  page.on('domcontentloaded', () => (loads += 1));
  const returnToPage = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const returnAndCheck = async () => {
    const check = page.waitForResponse(`${url}/`);
    await returnToPage();
    await (await check).finished();
  };
  const failedCheck = () => page.waitForEvent('requestfailed', (request) => request.url() === `${url}/`);
  await page.goto(url);
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await context.setOffline(true);
  const offline = failedCheck();
  await returnToPage();
  await offline;
  await context.setOffline(false);

  await release(page);
  // The member presses the button before the response arrives.
  control.behave({ path: '/', delay: 5000, times: 1 });
  const cancelled = failedCheck();
  await returnToPage();
  page.once('popup', () => void returnToPage());
  await signIn(/Elena/);
  await cancelled;
  await returnToPage();
  await signOut();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  expect(loads).toBe(1);

  await returnAndCheck();
  await expect.poll(() => loads).toBe(2);
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await returnAndCheck();
  await signIn(/Elena/);
  expect(loads).toBe(2);
});
