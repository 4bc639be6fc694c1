import type { Locator, Page } from '@playwright/test';

import { expect, test } from './application';

const expectSignedOnTo = (page: Page, name: string) =>
  expect(page.frameLocator('iframe').getByRole('heading', { name })).toBeVisible();

test('the landing recovers from a failed cabinet', async ({ application: { page, control, signIn } }) => {
  control.behave({ path: '*/medicationCabinetMedications', response: 'error' });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await expect(page.getByText('We are unable to load prescriptions at this time.')).toBeVisible();

  control.behaveNormally();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByTestId('pharmacy-rx-card')).toHaveCount(3);
  await expect(page.getByTestId('pharmacy-reminders-card')).toBeVisible();
});

test('a double press that reloads the favorite pharmacy opens nothing else', async ({
  application: { page, control, signIn },
}) => {
  control.behave({ path: '*/favoritePharmacyDetails', response: 'error' });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  const retry = page.getByRole('button', { name: 'Try Again' });
  await retry.waitFor();
  control.behave({ path: '*/favoritePharmacyDetails', delay: 1000 });
  await retry.dblclick();
  await expect(page.getByTestId('favorite-pharmacy-location-card')).toBeVisible();
});

test('a member signs on to the savings service and to home delivery', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByRole('button', { name: 'Find Savings Opportunities' }).click();
  await expectSignedOnTo(page, 'Prescription savings');

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Pharmacy Resources' }).click();
  await page.getByRole('link', { name: 'Express Scripts (Home Delivery)' }).click();
  await expectSignedOnTo(page, 'Home delivery pharmacy');
});

test('the page stays in place when the mini savings banner appears', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('savings-banner').waitFor();
  const scroller = page.getByTestId('screen-Pharmacy').getByTestId('base-screen-scrollview');
  const favorite = page.getByTestId('favorite-pharmacy-location-card');
  const scrollTo = (top: number) => scroller.evaluate((element, y) => void (element.scrollTop = y), top);
  const positionOf = async (element: Locator) => (await element.boundingBox())!.y;

  await scrollTo(430);
  const position = await positionOf(favorite);
  await scrollTo(450);
  await page.getByTestId('mini-savings-banner').waitFor();
  expect(await positionOf(page.getByTestId('mini-savings-banner'))).toBeCloseTo(
    await positionOf(scroller),
    0,
  );
  expect(await positionOf(favorite)).toBeCloseTo(position - 20, 0);

  await page.getByTestId('favorite-pharmacy-location-card').click();
  await page.getByTestId('screen-PharmacyDetail').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  expect(await positionOf(favorite)).toBeCloseTo(position - 20, 0);
});

test.describe('in a window that is almost as tall as the page', () => {
  test.use({ viewport: { width: 1024, height: 1366 } });

  test('the savings banners take turns only when the member scrolls', async ({
    application: { page, signIn },
  }) => {
    await signIn(/Elena/);
    await page.getByTestId('bottom-tab-pharmacy').click();
    await page.getByTestId('savings-banner').waitFor();
    await page.getByTestId('pharmacy-resources-card').waitFor();
    const scroller = page.getByTestId('screen-Pharmacy').getByTestId('base-screen-scrollview');
    const changes = await scroller.evaluate(async (element) => {
      const isMini = () => element.querySelector('[data-testid=mini-savings-banner]') !== null;
      const shown: boolean[] = [];
      element.scrollTop = element.scrollHeight;
      for (const end = performance.now() + 1000; performance.now() < end;) {
        await new Promise(requestAnimationFrame);
        if (shown.at(-1) !== isMini()) shown.push(isMini());
      }
      return shown.length - 1;
    });
    expect(changes).toBeLessThanOrEqual(1);
    await expect(page.getByTestId('pharmacy-resources-card')).toBeInViewport({ ratio: 1 });
  });
});

test("the tab stays on the benefit manager's page while the links reload", async ({
  application: { page, control, signIn },
}) => {
  await signIn(/Samuel/);
  const tab = page.getByTestId('bottom-tab-pharmacy-prime');
  await tab.click();
  await expect(page.getByText('Visit Prime Therapeutics')).toBeVisible();

  control.behave({ path: '*/find-care-rx', delay: 1500 });
  const reload = page.waitForRequest(/find-care-rx/);
  await page.getByRole('tab').first().click();
  await reload;
  expect(await page.getByTestId('bottom-tab-pharmacy').count()).toBe(0);
  await tab.click();
  await page.getByRole('button', { name: 'Visit Prime Therapeutics' }).click();
  await expectSignedOnTo(page, 'Pharmacy benefit manager');
});

test.describe('on a host that sends no Content-Security-Policy', () => {
  test.use({ bypassCSP: true });

  test('a script in place of a partner’s URL is not run', async ({ application: { page, signIn } }) => {
    const script = 'javascript:void(top.document.title = "Taken over")//';
    await page.route('**/pharmacy/primeSSO*', (route) => route.fulfill({ json: { cidmUrl: script } }));
    await signIn(/Samuel/);
    await page.getByTestId('bottom-tab-pharmacy-prime').click();
    await page.getByRole('button', { name: 'Visit Prime Therapeutics' }).click();
    await expect(page.getByTestId('ssoWebView-error')).toBeVisible();
    await expect(page).not.toHaveTitle('Taken over');
  });
});
