import type { Page } from '@playwright/test';

import { expect } from '../application';

import { tour, type Tour } from './tour';

const control = (page: Page, role: 'button' | 'link' | 'tab', name: string) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true }).first();

async function pickDrug({ page }: Pick<Tour, 'page'>, name: string) {
  await page.getByTestId('drug-search-input').fill(name);
  await page.getByTestId('drug-search-result').first().click();
}

async function openSearch({ page }: Pick<Tour, 'page'>) {
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
}

tour('a drug and its alternatives', /Elena/, async ({ page, t, look }) => {
  await openSearch({ page });
  await look('DrugPharmacySearch');
  await page.getByTestId('drug-search-input').fill('corva');
  await page.getByTestId('drug-search-result').first().waitFor();
  await look('DrugPharmacySearch', 'drugs');
  await page.getByTestId('drug-search-result').first().click();
  await page.getByTestId('pharmacy-price').waitFor();
  await look('DrugDetails');
  await page.getByTestId('info-button').click();
  await look('DrugDetails', 'price');
  await page.keyboard.press('Escape');
  await control(page, 'link', t('components.drugInfo.seeDetails')).click();
  await look('DrugCoverageRequirements');
  await control(page, 'button', t('screens.coverageRequirements.done')).click();
  await page.getByTestId('drug-info-accordion').scrollIntoViewIfNeeded();
  await look('DrugDetails', 'end');
  await control(page, 'button', t('screens.drugAlternatives.findAlternatives')).click();
  await page.getByTestId('drug-card').first().waitFor();
  await look('DrugAlternatives');
});

tour('price comparison', /Elena/, async ({ page, t, look }) => {
  await openSearch({ page });
  await pickDrug({ page }, 'atorvastatin 20');
  await control(page, 'button', t('screens.drugDetails.comparePrices')).click();
  await page.getByTestId('pharmacy-list-content').waitFor();
  await look('ComparePrices');
  await control(page, 'button', t('controls.resizeSheet')).click();
  await look('ComparePrices', 'list');
  await control(page, 'tab', t('components.pharmacyListTabController.tab.homeDelivery')).click();
  await look('ComparePrices', 'delivery');
  const opening = page.context().waitForEvent('request', (request) => request.isNavigationRequest());
  await page.getByRole('link', { name: t('components.homeDelivery.mailDownloadText') }).click();
  expect((await opening).url()).toMatch(/rx-mail-order-form\.pdf$/);
});

tour('favorite pharmacy', /Elena/, async ({ page, look }) => {
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('favorite-pharmacy-location-card').getByRole('button').click();
  await page.getByTestId('pharmacy-hours-toggle').click();
  await look('PharmacyDetail');
});

tour('Find Rx', /Priya/, async ({ page, t, look }) => {
  await page.getByTestId('bottom-tab-find-rx').click();
  await pickDrug({ page }, 'immunara');
  await look('DrugPharmacySearch', 'dialog');
  await page.getByRole('alertdialog').getByRole('textbox').fill('55120');
  await page.keyboard.press('Enter');
  await page.getByTestId('drug-info').waitFor();
  await look('DrugDetails', 'specialty');
  await control(page, 'button', t('controls.back')).click();
  await page.getByTestId('drug-search-input').click();
  await look('DrugPharmacySearch', 'recent');
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await look('DrugPharmacySearch', 'locator');
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  await page.getByTestId('pharmacy-list-content').waitFor();
  await look('DrugPharmacySearch', 'map');
  await page
    .getByTestId(/^location-map-marker-/)
    .nth(3)
    .press('Enter');
  await look('DrugPharmacySearch', 'pin');
});
