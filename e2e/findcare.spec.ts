import type { Page } from '@playwright/test';

import { homeTown } from '../sandbox/places.ts';

import { expect, test } from './application';
import { button } from './buttons';
import { setTextSize } from './textSize';

test.use({ viewport: { width: 390, height: 844 } });

const pins = (page: Page) => page.getByTestId(/^location-map-marker-/);
const activePin = (page: Page) => page.getByTestId(/^location-map-marker-.*-active$/);

async function choose(page: Page, field: RegExp, option: string | RegExp) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).first().click();
}

async function search(page: Page) {
  await choose(page, /Distance/, '10 miles');
  await page.getByTestId('provider-search-button').click();
}

async function reviewFirstResult(page: Page) {
  await page.getByTestId('provider-location-card').filter({ hasNotText: 'Virtual' }).first().click();
  await page.getByTestId('provider-detail-choose-provider-button').click();
}

/** Dolores's effective date is fixed, and she already has a change pending for it. */
async function searchAsDolores(page: Page) {
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('choose-a-new-pcp-button').click();
  await page.getByPlaceholder('My Current Location').waitFor();
  await search(page);
  await expect(page.getByText('Are you sure you want to select a new PCP?')).toBeVisible();
  await button(page, 'Continue').click();
  await activePin(page).waitFor();
}

test('the Find Care tab opens services by single sign-on and in the browser', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-find-care').click();
  const opening = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Find a dentist' }).click();
  await expect((await opening).getByRole('heading', { name: 'Find a dentist' })).toBeVisible();

  // A browser can't open the app.
  const openingStore = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Take me to the Teladoc App' }).click();
  await expect((await openingStore).getByRole('heading', { name: 'Virtual care app' })).toBeVisible();

  await page.getByRole('link', { name: 'Launch Locarra' }).click();
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Provider directory' }),
  ).toBeVisible();
});

test("a provider's address opens a web map", async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('footer-link-PCP').click();
  const address = page.getByTestId('provider-details-card').getByRole('link').first();
  const opening = page.context().waitForEvent('page');
  await address.click();
  const map = await opening;
  await expect(map.getByRole('heading', { name: 'Directions' })).toBeVisible();
  expect(new URL(map.url()).searchParams.get('query')).toBe(await address.textContent());
});

test('a search that failed without the position is corrected in the form', async ({ application }) => {
  const { page, signIn, control } = application;
  await signIn(/Samuel/);
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('choose-a-new-medical-group-button').click();
  await button(page, 'Continue').click();
  await page.getByRole('checkbox', { name: 'None of these apply to me.' }).click();
  await page.getByTestId('medical-group-survey-continue-button').click();
  await expect(page.getByRole('alertdialog').getByRole('button')).toHaveText(['Not Now']);
  await button(page, 'Not Now').click();

  const zip = page.getByLabel('*Location or Zip Code');
  await zip.fill('551');
  await search(page);
  await page.getByTestId('provider-search-results-try-again-button').waitFor();
  await page.goBack();
  await expect(zip).toHaveValue('551');
  await zip.fill(homeTown.zip);
  await choose(page, /Specialty/, 'Pediatrics');
  await page.getByRole('switch').click();
  await page.getByTestId('provider-search-button').click();

  await expect(page.getByText(`20 results near "${homeTown.zip}"`)).toBeVisible();
  expect(control.recorded('providerSearches')[1]).toMatchObject({
    searchSpecialtyId: '403',
    contractAcceptingNewPatients: '',
  });
});

test.describe('with the position allowed', () => {
  test.use({
    permissions: ['geolocation'],
    geolocation: { latitude: homeTown.latitude, longitude: homeTown.longitude },
  });

  test('a pin offers its provider without scrolling, also in large text', async ({ application }) => {
    const { page, signIn } = application;
    await setTextSize(page, 200);
    await signIn(/Dolores/);
    await searchAsDolores(page);
    await pins(page).nth(3).press('Enter');
    await expect(page.getByTestId('provider-detail-choose-provider-button')).toBeInViewport({ ratio: 0.95 });
  });

  test("Elena changes Theo's provider, and finds the change pending", async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    await page.getByTestId('footer-link-PCP').click();
    await choose(page, /Primary Care Provider/, /THEO/i);
    await page.getByTestId('choose-a-new-pcp-button').click();
    await page.getByPlaceholder('My Current Location').waitFor();
    await page.getByTestId('calendar-field').click();
    await page.getByRole('grid').locator('[aria-selected]:not([aria-disabled="true"])').first().click();
    await search(page);
    await reviewFirstResult(page);
    await expect(page.getByText(/New PCP selection for THEO/i)).toBeVisible();
    await button(page, 'Submit new PCP').click();
    await button(page, 'Dismiss').click();
    await expect(page.getByText('Your PCP change was successful')).toBeVisible();
    await expect(page.getByRole('heading', { name: /^New PCP starting/ })).toBeVisible();
    await expect(page.getByTestId('member-picker')).toContainText(/THEO/i);

    await choose(page, /Primary Care Provider/, /ELENA/i);
    await expect(page.getByTestId('provider-details-card')).toHaveCount(1);
    await expect(page.getByText('Your PCP change was successful')).toHaveCount(0);
  });

  test('Jordan answers the survey and changes his medical group', async ({ application }) => {
    const { page, signIn, control } = application;
    await signIn(/Jordan/);
    await page.getByTestId('footer-link-MG').click();
    await page.getByTestId('choose-a-new-medical-group-button').click();
    await page.getByRole('checkbox', { name: 'I am currently hospitalized.' }).click();
    await button(page, 'Continue').click();
    await page.getByTestId('medical-group-survey-ineligible-title').waitFor();
    await button(page, 'Done').click();

    await page.getByTestId('choose-a-new-medical-group-button').click();
    await page.getByRole('checkbox', { name: 'None of these apply to me.' }).click();
    await button(page, 'Continue').click();
    await page.getByPlaceholder('My Current Location').waitFor();
    await choose(page, /Effective Date/, /1, \d{4}/);
    await search(page);
    await reviewFirstResult(page);
    await button(page, 'Submit new Medical Group').click();
    await expect(page.getByText('Your Medical Group has been updated!')).toBeVisible();
    expect(control.recorded('providerChanges')).toMatchObject([{ providertype: 'PCPMG' }]);
  });

  test('a failed submit is repeated, and a double click sends it once', async ({ application }) => {
    const { page, signIn, control } = application;
    await signIn(/Dolores/);
    await searchAsDolores(page);
    await reviewFirstResult(page);
    control.behave({ path: '*/pcp/update', response: 'error', times: 1 });
    await button(page, 'Submit new PCP').click();
    await button(page, 'Try Again').waitFor();

    control.behave({ path: '*/pcp/update', delay: 500 });
    await button(page, 'Try Again').dblclick();
    await expect(page.getByText('Your PCP has been updated!')).toBeVisible();
    expect(control.recorded('providerChanges')).toHaveLength(1);
    // The button that opened this dialog is gone.
    await button(page, 'Dismiss').press('Enter');
    await expect(page.getByRole('heading', { name: 'Primary Care Provider' })).toBeFocused();
  });

  test('the map works by keyboard, loads more results and searches where it is moved', async ({
    application,
  }) => {
    const { page, signIn } = application;
    await signIn(/Dolores/);
    await searchAsDolores(page);
    await page.getByTestId('provider-list-content-load-more-button').press('Enter');
    await expect(pins(page)).toHaveCount(40);
    await page.keyboard.press('Tab');
    const row = page.getByTestId('provider-location-card').nth(20).getByRole('button');
    await expect(row).toBeFocused();
    const [edge, text] = await Promise.all([
      row.boundingBox(),
      row.locator('[dir=auto]').first().boundingBox(),
    ]);
    const ringWidth = 4;
    expect(text!.x - edge!.x).toBeGreaterThan(ringWidth);
    await page.getByTestId('location-map-list-return-to-map-button').click();

    const pin = pins(page).nth(5);
    const name = String(await pin.getAttribute('aria-label'));
    await pin.press('Enter');
    await expect(page.getByRole('dialog', { name: 'PCP Details' })).toContainText(name);
    await expect(page.getByRole('tooltip')).toHaveText(name);
    await page.getByRole('button', { name: 'Change height' }).last().press('Enter');
    await page.getByTestId('provider-detail-content-map-container').waitFor();
    await page.keyboard.press('Escape');
    await expect(pin).toBeFocused();
    await expect(activePin(page)).toHaveCount(0);

    await expect(async () => {
      await page.getByTestId('location-map').press('Shift+ArrowRight');
      await expect(button(page, 'Search This Area')).toBeVisible({ timeout: 500 });
    }).toPass();
    await button(page, 'Search This Area').click();
    await expect(page.getByText('20 results near Map Location')).toBeVisible();
  });
});
