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
