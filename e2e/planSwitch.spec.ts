import type { Page } from '@playwright/test';

import { type Application, expect, test } from './application';
import { button, press } from './buttons';

const planLine = (page: Page) => page.getByTestId('home-plan-line');
const loading = (page: Page) => page.getByTestId('plan-selection-loading');
const failure = (page: Page) => page.getByTestId('plan-selection-error');
const browserBack = (page: Page) => page.evaluate(() => history.back());

/** Elena's plans: the slow one takes five seconds, and the failing one never loads. */
const plans = { first: /^PPO\+, PDENT/, past: /^PDENT/, slow: /^HMO/, failing: /^PPO\+\s*Group/ };

const choose = async ({ page }: Application, plan: keyof typeof plans) => {
  await planLine(page).click();
  await page.getByRole('radio', { name: plans[plan] }).click();
};

test('nothing of the old plan can be opened while another one loads', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await choose(application, 'slow');
  await expect(loading(page)).toBeVisible();
  await browserBack(page);
  await browserBack(page);
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect(page.getByTestId('navigate-back-btn')).toHaveCount(0);
  await expect(loading(page)).toBeVisible();

  await page.waitForRequest(/8210450033\/preAuthReferrals/);
  await expect(planLine(page)).toContainText('HMO');
  await page.getByRole('tab', { name: 'Claims' }).click();
  await browserBack(page);
  await expect(planLine(page)).toContainText('HMO');
});

test('a plan that fails to load is reported, can be retried, and leaves the old one usable', async ({
  application,
}) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  control.behave({ path: '/api/plans/*/home', delay: 1000, response: 'error', times: 2 });
  await choose(application, 'past');
  await browserBack(page);
  await expect(failure(page)).toBeVisible();
  await press(page, 'Try Again');
  await expect(loading(page)).toBeVisible();
  await expect(failure(page)).toBeVisible();

  await page.getByRole('tab', { name: 'Claims' }).click();
  await expect(page.getByTestId('claim-card-40127')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(planLine(page)).toContainText('PPO+, PDENT');

  control.behave({ path: '/api/plans/*/home', response: 'error', times: 1 });
  await choose(application, 'past');
  await press(page, 'Try Again');
  await expect(planLine(page)).toHaveText(/^PDENT/);
});

test('a member can sign out while a plan loads', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await choose(application, 'slow');
  await press(page, 'Log out');
  await expect(button(page, 'Log In / Create Account')).toBeEnabled();
  await signIn(/Jordan/);
  await expect(page.getByText('Hello, JORDAN!')).toBeVisible();
});

test('a session that ends while a plan loads shows why', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await planLine(page).click();
  control.behave({ path: '/api/plans/*/home', response: 'unauthorized' });
  control.behave({ path: '/oauth/token', response: 'unauthorized' });
  await page.getByRole('radio', { name: plans.past }).click();
  await expect(page.getByTestId('token-refresh-fail-container')).toBeVisible();
  await press(page, 'Return to Login');
  await expect(button(page, 'Log In / Create Account')).toBeEnabled();
});
