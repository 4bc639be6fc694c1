import { watchLayoutShift } from '../bench/layoutShift.ts';

import { expect, test } from './application';
import { press } from './buttons';

test('a member finds out how much of the family deductible is left', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await press(application.page, 'Family Medical Deductible: $1,775.25 of $3,000');
  await expect(page.getByTestId('claims-spending-summary-card').first()).toContainText('remaining$1,224.75');

  await press(application.page, 'Individual Medical Deductible');
  await page.getByRole('tab', { name: 'Out-of-Network' }).click();
  const family = page.getByTestId('screen-SpendingDetails').getByTestId('spend-summary-card-tier').first();
  await expect(family).toContainText(/^Family.*remaining\$5,910\.00/);
});

test('a parent looks up a child’s copays and what a copay is', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await press(application.page, /^Medical Plan Type/);
  const picker = page.getByTestId('member-picker');
  await picker.getByText('ELENA WHITAKER').click();
  await page.getByText('IRIS WHITAKER').click();
  await expect(page.getByText('$135.25 / $1,500')).toBeVisible();
  await expect(page.getByText('$612.50')).toHaveCount(0);
  await expect(page.getByText('Office Visit Copay').locator('..')).toContainText('$25.00');

  await press(application.page, 'Medical Coverage Terms');
  await expect(page.getByRole('heading', { name: 'Copay', exact: true })).toBeVisible();
  await press(application.page, 'Done');
  await expect(picker).toContainText('IRIS WHITAKER');
  await expect(page.getByText('$135.25 / $1,500')).toBeVisible();
});

test('a page that the browser translates shows the amounts of the chosen relative', async ({
  application,
}) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await press(page, /^Medical Plan Type/);
  await expect(page.getByText('$612.50 / $1,500')).toBeVisible();
  // Browsers replace each text node with an element that holds the translation.
  await page.evaluate(() => {
    const translate = (node: Node) => {
      if (node.parentElement?.closest('font')) return;
      if (node instanceof Text) {
        const translation = document.createElement('font');
        translation.textContent = node.data;
        node.replaceWith(translation);
      } else [...node.childNodes].forEach(translate);
    };
    translate(document.body);
    new MutationObserver((changes) => {
      for (const { addedNodes } of changes) addedNodes.forEach(translate);
    }).observe(document.body, { childList: true, subtree: true });
  });
  await page.getByTestId('member-picker').getByText('ELENA WHITAKER').click();
  await page.getByText('IRIS WHITAKER').click();
  await expect(page.getByText('$135.25 / $1,500')).toBeVisible();
  await expect(page.getByText('$612.50')).toHaveCount(0);
});

test('the dental annual limit opens its details, and back returns to the plan', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Noah/);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await page.getByTestId('spending-carousel-section-container').nth(1).getByRole('link').click();
  await expect(page.getByRole('heading', { name: 'Dental Annual Limit' })).toBeVisible();
  await press(application.page, 'Back');
  await expect(page.getByRole('heading', { name: 'Velorin Dental PPO' })).toBeVisible();
});

test('the arrow below the dental spending can be pressed', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await page.getByTestId('CoverageCard').filter({ hasText: 'Dental' }).click();
  const next = page.getByTestId('spending-carousel-section-container').first().getByLabel('Next page');
  await next.click();
  await expect(next).toBeDisabled();
});

test('a member scrolls to the end of 1,000 transactions by keyboard', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Grace/);
  await press(application.page, /^Health Savings Account/);
  await expect(page.getByTestId('hsa-transaction')).toHaveCount(3);
  await press(application.page, 'View Full History');
  const list = page.getByTestId('spending-transaction-history');
  await expect(async () => {
    await list.press('End');
    await expect(list.locator('[aria-posinset="1000"]')).toBeInViewport({ timeout: 1000 });
  }).toPass();
  expect(await list.getByRole('listitem').count()).toBeLessThan(100);
});

test('the claims tab leads to spending and back', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await press(application.page, /^My Spending/);
  await expect(page.getByRole('heading', { name: 'Medical Deductible' })).toBeVisible();
  await press(application.page, 'Back');
  await expect(page.getByTestId('screen-Claims')).toBeVisible();
});

test('nothing of the first plan shows during or after a plan switch', async ({ application }) => {
  const { page, control, signIn } = application;
  const firstPlan = page.getByText(/PPO\+|Deductible|Available Balance|annual checkup|Velorin Vision/);
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await expect(page.getByTestId('CoverageCard')).toHaveCount(4);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByTestId('progress-ring')).toHaveCount(2);
  const firstClaim = await page
    .getByTestId(/^claim-card-\d/)
    .first()
    .innerText();

  control.behave({ path: '*/8210450022/home', delay: 2000 });
  await page.getByTestId('home-plan-line').click();
  await page.getByTestId('plan-group--past-plans').getByRole('radio').click();
  await expect(firstPlan).toHaveCount(0);

  await expect(page.getByTestId('home-plan-line')).toHaveText(/^PDENT\sDental$/);
  await expect(page.getByRole('link', { name: 'Go to All' })).toHaveCount(1);
  await expect(page.getByTestId(/^claim-card-\d/).first()).not.toHaveText(firstClaim, { useInnerText: true });
  await expect(firstPlan).toHaveCount(0);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await expect(page.getByRole('heading', { name: 'Velorin Dental PPO' })).toBeVisible();
  await expect(firstPlan).toHaveCount(0);
});

test('a section fails and recovers while the others stay', async ({ application }) => {
  const { page, control, signIn } = application;
  control.behave({ path: '*/tiered-spending', response: 'error', times: 1 });
  await signIn(/Elena/);
  const spending = page.getByTestId('home-spending-section');
  await expect(spending.getByRole('alert')).toContainText("We're having trouble loading your Spending");
  await expect(
    page.getByTestId('home-claims-section').getByRole('button', { name: /You may owe/ }),
  ).toHaveCount(3);
  await expect(page.getByRole('button', { name: /Available Balance/ })).toHaveCount(3);

  control.behave({ path: '*/tiered-spending', delay: 1000 });
  await spending.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByTestId('home-section-error-container')).toHaveCount(0);
  expect(await page.getByTestId('home-claims-section').isVisible()).toBe(true);
  await expect(page.getByTestId('progress-ring')).toHaveCount(2);
  await expect(page.getByTestId('home-section-error-container')).toHaveCount(0);
});

test('the dashboard sends its requests together, and stays put when they return', async ({ application }) => {
  const { page, signIn } = application;
  const endpoints = /\/(claims|tiered-spending|spendingaccounts|engagementOpportunities)$/;
  const held: (() => Promise<void>)[] = [];
  await page.route(endpoints, (route) => void held.push(() => route.continue()));
  await signIn(/Elena/);
  await expect.poll(() => held.length).toBe(4);

  const layoutShift = await watchLayoutShift(page);
  await Promise.all(held.map((release) => release()));
  await expect(page.getByTestId('progress-ring')).toHaveCount(2);
  await expect(page.getByTestId('eo-nudge-card-0')).toBeAttached();
  expect(await layoutShift()).toBeLessThan(0.1);
});
