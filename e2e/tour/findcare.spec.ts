import { homeTown } from '../../sandbox/places.ts';
import { expect } from '../application';

import { tour, type Tour } from './tour';

async function fillInSearch({ page, t }: Tour) {
  await page.getByRole('button', { name: t('components.locationDisabledAlert.button.notNow') }).click();
  await page.getByLabel(t('screens.pcpSearch.locationOrZip')).fill(homeTown.zip);
  await page.getByRole('combobox', { name: t('screens.pcpSearch.distance') }).click();
  await page.getByRole('option', { name: t('screens.providerSearchOptions.radius', { miles: 10 }) }).click();
}

tour('find care', /Elena/, async ({ page, look }) => {
  await page.getByTestId('bottom-tab-find-care').click();
  await page.getByTestId('find-care-locarra').waitFor();
  await look('FindCareDashboard');
  await page.getByRole('tab').first().click();
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('provider-details-card').waitFor();
  await look('ProviderDetails');
  await page.getByTestId('provider-terms-button').click();
  await look('PrimaryCareProviderTerms');
});

tour('Medicare provider view', /Walter/, async ({ page, look }) => {
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('provider-details-card').waitFor();
  await look('ProviderDetails', 'medicare');
});

tour('medical group', /Jordan/, async (stops) => {
  const { page, look } = stops;
  await page.getByTestId('footer-link-MG').click();
  await page.getByTestId('choose-a-new-medical-group-button').click();
  await page.getByRole('checkbox').last().click();
  await look('MedicalGroupSurvey');
  await page.getByTestId('provider-terms-button').filter({ visible: true }).click();
  await look('MedicalGroupTerms');
  await page.getByTestId('done-button').click();
  await page.getByTestId('medical-group-survey-continue-button').click();
  await fillInSearch(stops);
  await look('ProviderSearch', 'group');
  await page.goBack();
  await page.getByRole('checkbox').first().click();
  await page.getByTestId('medical-group-survey-continue-button').click();
  await look('MedicalGroupSurvey', 'ineligible');
});

tour('provider change', /Dolores/, async (stops) => {
  const { page, t, look, control } = stops;
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('choose-a-new-pcp-button').click();
  await fillInSearch(stops);
  await look('ProviderSearch');
  await page.getByTestId('provider-search-button').click();
  await page.getByRole('button', { name: t('screens.pcpSearch.replaceProviderAlert.continue') }).click();
  const firstPin = page.getByTestId(/^location-map-marker-.*-active$/);
  await firstPin.waitFor();
  await page.locator('.leaflet-tile:not(.leaflet-tile-loaded)').first().waitFor({ state: 'detached' });
  await look('ProviderSearchResults');
  await page.getByTestId('location-map-list-sheet-handle-container').click();
  await look('ProviderSearchResults', 'list');
  await page.getByTestId('location-map-list-return-to-map-button').click();
  await page
    .getByTestId(/^location-map-marker-/)
    .nth(3)
    .press('Enter');
  await look('ProviderSearchResults', 'pin');
  await expect(page.getByTestId('provider-detail-choose-provider-button')).toBeInViewport({ ratio: 0.95 });
  await page.getByTestId('location-map-detail-sheet-handle-container').click();
  await look('ProviderSearchResults', 'details');
  await page.getByTestId('provider-detail-choose-provider-button').click();
  await page.getByText('609 Walnut Street').waitFor();
  await look('ProviderChangeReview');
  control.behave({ path: '*/pcp/update', response: 'error', times: 1 });
  await page.getByTestId('provider-change-submit-button').click();
  await page.getByTestId('error-screen-heading').waitFor();
  await look('ProviderChangeReview', 'failed');
  await page.getByRole('button', { name: t('components.homeSectionError.tryAgain') }).click();
  const dismiss = page.getByRole('button', { name: t('screens.general.dismiss') });
  await dismiss.waitFor();
  await look('ProviderDetails', 'modal');
  await dismiss.click();
  await look('ProviderDetails', 'updated');
});

tour('single sign-on', /Elena/, async ({ page, look }) => {
  await page.getByTestId('bottom-tab-find-care').click();
  await page.getByTestId('find-care-locarra').getByRole('link').click();
  await page.frameLocator('iframe').getByRole('heading').waitFor();
  await look('SsoWebView');
});
