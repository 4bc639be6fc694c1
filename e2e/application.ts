import { test as base, expect, type Page } from '@playwright/test';

import { startSandbox } from '../sandbox/start.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export interface Application {
  page: Page;
  control: Sandbox['control'];
  url: string;
  /** Opens the application and signs a member in through the sign-in page. */
  signIn: (member: string | RegExp) => Promise<void>;
  signOut: () => Promise<void>;
}

/** Each test gets its own server and browser context, so tests are isolated. */
export const test = base.extend<{ application: Application; sandbox: Sandbox }>({
  // eslint-disable-next-line no-empty-pattern -- Playwright requires a destructuring pattern
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox(0);
    await provide(sandbox);
    await sandbox.stop();
  },

  application: async ({ page, sandbox: { url, control } }, provide) => {
    const signIn = async (member: string | RegExp) => {
      if (!page.url().startsWith(url)) await page.goto(url);
      const opening = page.waitForEvent('popup');
      await page.getByTestId('login-nembra-btn').click();
      const popup = await opening;
      await popup.getByRole('button', { name: member }).click();
      // Not `toBeVisible`: the paperless offer may already cover the dashboard.
      await expect(page.getByTestId('home-account-btn')).toBeAttached();
    };
    const signOut = async () => {
      await page.getByTestId('bottom-tab-home').click();
      await page.getByTestId('home-account-btn').click();
      await page.getByTestId('account-settings-logout').click();
      await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
    };
    await provide({ page, control, url, signIn, signOut });
  },
});

export { expect };
