import type { Locator, Page } from '@playwright/test';

import { homeTown } from '../sandbox/places.ts';
import type { PharmacyLocationsResponse } from '../src/features/pharmacy/core/types/pharmacies';

import { expect, test, type Application } from './application';
import { button } from './buttons';

const pins = (page: Page) => page.getByTestId(/^location-map-marker-/);
/** One of the twenty pharmacies near the home town has no position. */
const pinCount = 19;
const resultsLine = (page: Page) => page.getByTestId('pharmacy-list-content').getByRole('status');

async function openLocator({ page, signIn }: Application) {
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
}

async function searchPlace(page: Page, place: string) {
  await page.getByTestId('location-search-input').fill(place);
  await page.keyboard.press('Enter');
}

test('finds the cheapest pharmacy for a drug and makes it the favorite', async ({ application }) => {
  const { page, signIn } = application;
  const mapRequests: string[] = [];
  page.on(
    'request',
    (request) =>
      /leaflet/i.test(request.url()) && request.url().endsWith('.js') && mapRequests.push(request.url()),
  );
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  await page.getByTestId('drug-search-input').pressSequentially('atorva');
  await button(page, 'Atorvastatin 20 mg Tablet').click();
  await page.getByRole('alertdialog').getByRole('textbox').fill(homeTown.zip);
  await button(page, 'Apply').click();

  await page.getByTestId('drug-quantity-input').fill('060');
  await button(page, 'Update').click();
  await expect(page.getByText('30 Day: Quantity 60')).toBeVisible();
  expect(mapRequests).toEqual([]);
  await button(page, 'Compare Prices').click();
  await expect(pins(page)).toHaveCount(pinCount);
  expect(mapRequests).toHaveLength(1);

  const prices = page.getByTestId('pharmacy-location-card').getByTestId('pharmacy-price');
  const amounts = async () =>
    (await prices.allTextContents()).map((text) => Number(text.slice(1)) || Infinity);
  await expect(prices).toHaveCount(20);
  const days30 = await amounts();
  await page.getByRole('switch', { name: '90-day supply' }).click();
  await expect.poll(async () => (await amounts())[0]).toBeGreaterThan(days30[0]);
  await page.getByRole('switch', { name: '90-day supply' }).click();

  const lowest = Math.min(...days30);
  // Pins are in the order of the list, and may overlap. The pharmacy without one comes before the cheapest.
  await pins(page)
    .nth(days30.indexOf(lowest) - 1)
    .press('Enter');
  const details = page.getByTestId('pharmacy-detail-content');
  await expect(details.getByTestId('pharmacy-price')).toHaveText(`$${lowest.toFixed(2)}`);
  await button(page, 'Favorite Pharmacy').click();
  await expect(button(page, 'Favorite Pharmacy')).toHaveAttribute('aria-pressed', 'true');

  await page.goBack();
  await expect(details).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('screen-DrugDetails').getByTestId('favorite-pharmacy-card')).toContainText(
    `$${lowest.toFixed(2)}`,
  );
});

test('the search box on the landing opens a field to type in', async ({ application: { page, signIn } }) => {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
  const field = page.getByTestId('drug-search-input');
  await expect(field).toBeFocused();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('segmented-control-item--drug').click();
  await expect(field).not.toBeFocused();
});

test('neither the focus ring nor the floating button covers a row of the price list', async ({
  application: { page, signIn },
}) => {
  const leftOf = async (target: Locator) => (await target.boundingBox())!.x;
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  await page.getByTestId('drug-search-input').fill('atorva');
  await button(page, 'Atorvastatin 20 mg Tablet').click();
  await page.getByRole('alertdialog').getByRole('textbox').fill(homeTown.zip);
  await button(page, 'Apply').click();
  await button(page, 'Compare Prices').click();
  await button(page, 'Load More').click();

  const row = page.getByTestId('pharmacy-location-card').first();
  const ringWidth = 4;
  const name = row.getByText('Market Square Pharmacy');
  expect((await leftOf(name)) - (await leftOf(row.getByRole('button')))).toBeGreaterThan(ringWidth);
  const price = (await row.getByTestId('pharmacy-price').boundingBox())!;
  expect(price.x + price.width).toBeLessThan(
    await leftOf(page.getByTestId('location-map-list-return-to-map-button')),
  );
});

test('finds pharmacies by ZIP code, then in an area that the map was moved to', async ({ application }) => {
  const { page } = application;
  await openLocator(application);
  await searchPlace(page, homeTown.zip);
  await expect(resultsLine(page)).toHaveText(`64 results near ${homeTown.zip}`);
  await expect(page.getByTestId(/^location-map-marker-.*-active$/)).toBeVisible();

  const credit = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Sandbox map' }).click();
  await (await credit).close();

  const searchArea = button(page, 'Search This Area');
  await expect(async () => {
    await page.getByTestId('location-map').press('Shift+ArrowRight');
    await expect(searchArea).toBeVisible({ timeout: 700 });
  }).toPass();
  await searchArea.click();
  await expect(resultsLine(page)).toHaveText('64 results near Map Location');

  await button(page, 'Back').click();
  await expect(page.getByText('Start your search by entering')).toBeVisible();
  await expect(page.getByTestId('bottom-tab-find-rx')).toBeVisible();
});

test('the label of a pin at the edge of the map stays inside', async ({ application }) => {
  const { page } = application;
  await page.route('**/pharmacy-search?*', async (route) => {
    const response = await route.fetch();
    const { pharmacies } = (await response.json()) as PharmacyLocationsResponse;
    pharmacies.sort((a, b) => b.geoLocation.lng - a.geoLocation.lng);
    await route.fulfill({ response, json: { pharmacies } });
  });
  await openLocator(application);
  await searchPlace(page, homeTown.zip);
  const label = page.getByTestId('location-map').getByRole('tooltip');
  await expect(label).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 340, height: 844 });
  await expect(label).toBeInViewport({ ratio: 1 });
});

test('a short map keeps the pins apart, and the label of the northernmost inside', async ({
  application,
}) => {
  const { page } = application;
  await page.setViewportSize({ width: 844, height: 390 });
  await page.route('**/pharmacy-search?*', async (route) => {
    const response = await route.fetch();
    const { pharmacies } = (await response.json()) as PharmacyLocationsResponse;
    pharmacies.sort((a, b) => b.geoLocation.lat - a.geoLocation.lat);
    await route.fulfill({ response, json: { pharmacies } });
  });
  await openLocator(application);
  const map = page.getByTestId('location-map');
  // The second search opens its map while the tab bar is still there.
  for (const search of ['first', 'second']) {
    await searchPlace(page, homeTown.zip);
    await expect(map.getByRole('tooltip')).toBeInViewport({ ratio: 1 });

    const pins = await map.getByTestId(/^location-map-marker-/).all();
    const tops = await Promise.all(pins.map(async (pin) => (await pin.boundingBox())!.y));
    // The sheet leaves 205 points of the map free.
    expect(Math.max(...tops) - Math.min(...tops), `${search} search`).toBeGreaterThan(100);
    await button(page, 'Back').click();
  }
});

test('opens the mail-order form in a new tab, which counts as a download', async ({ application }) => {
  const { page, control } = application;
  await openLocator(application);
  await searchPlace(page, homeTown.zip);
  await page.getByRole('tab', { name: 'Home Delivery' }).click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'mail-order form' }).click();
  await opening;
  const events = () => JSON.stringify(control.recorded('analytics'));
  await expect.poll(events).toContain('"eVar41":"home-delivery-order-form","eVar42":"pdf"');
});

test.describe('with a position', () => {
  test.use({ permissions: ['geolocation'], geolocation: homeTown });

  test('lists pharmacies with their distance', async ({ application }) => {
    const { page } = application;
    await openLocator(application);
    await button(page, 'Use Current Location').click();
    await expect(resultsLine(page)).toHaveText('64 results near Current Location');
    await expect(page.getByTestId('pharmacy-location-card').first()).toContainText(
      /Market Square Pharmacy[\d.]+ mi • /,
    );
  });
});

test('says that location is off, and still searches by place', async ({ application }) => {
  const { page } = application;
  await page.context().grantPermissions([]);
  await openLocator(application);
  await button(page, 'Use Current Location').click();
  await expect(page.getByText('Location Disabled')).toBeVisible();
  await button(page, 'Not Now').click();
  await searchPlace(page, 'denver, co');
  await expect(resultsLine(page)).toHaveText('64 results near Denver, CO');
});

test('recovers from a failed search', async ({ application }) => {
  const { page, control } = application;
  await openLocator(application);
  control.behave({ path: '*/pharmacy-search', response: 'error', times: 1 });
  await searchPlace(page, '30301');
  await expect(page.getByText("We're having trouble loading your Pharmacy Information")).toBeVisible();
  await button(page, 'Start Over').click();
  await searchPlace(page, homeTown.zip);
  await expect(pins(page)).toHaveCount(pinCount);
});

test('says so above the map when a favorite can not be saved', async ({ application }) => {
  const { page, control } = application;
  control.behave({ path: '*/favoritePharmacy', response: 'error' });
  await openLocator(application);
  await searchPlace(page, homeTown.zip);
  await page.getByTestId('pharmacy-location-card').first().click();
  await button(page, 'Favorite Pharmacy').click();
  const toast = page.getByRole('alert').filter({ hasText: 'couldn’t update your Favorite Pharmacy' });
  await toast.getByRole('button', { name: 'Close' }).click();
  await expect(toast).toHaveCount(0);
  await expect(button(page, 'Favorite Pharmacy')).toHaveAttribute('aria-pressed', 'false');
});

test('a price comparison that is left by a tab switch does not show in the locator', async ({
  application,
}) => {
  const { page, control } = application;
  await openLocator(application);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page
    .getByText(/Metformin/)
    .first()
    .click();
  control.behave({ path: '*/rxSearch', delay: 1500 });
  await button(page, 'Compare Prices').click();
  await page.getByRole('alertdialog').getByRole('textbox').fill(homeTown.zip);
  const prices = page.waitForResponse(/rxSearch/);
  await button(page, 'Apply').click();
  await page.getByTestId('screen-ComparePrices').waitFor();
  await page.getByTestId('bottom-tab-find-rx').click();
  await prices;
  await expect(page.getByText(/Start your search by entering/)).toBeVisible();
  await expect(page.getByTestId('location-search-input')).toHaveValue('');
});
