import { tour } from './tour';

tour('pharmacy landing', /Elena/, async ({ page, t, look }) => {
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('pharmacy-reminders-card').waitFor();
  await look('Pharmacy');
  await page.getByTestId('favorite-pharmacy-location-card').scrollIntoViewIfNeeded();
  await page.getByTestId('mini-savings-banner').waitFor();
  await look('Pharmacy', 'middle');
  await page.getByTestId('pharmacy-resources-card').scrollIntoViewIfNeeded();
  await look('Pharmacy', 'end');
  await page.getByRole('button', { name: t('screens.pharmacy.resources.title') }).click();
  await look('PharmacyResources');
});

tour('pharmacy landing without a favorite, and its error', /Rosa/, async ({ page, control, look }) => {
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('favorite-pharmacy-no-pharmacy-card').waitFor();
  await page.getByText(/1 (active reminder|recordatorio activo)\./).waitFor();
  await look('Pharmacy', 'no-favorite');

  control.behave({ path: '*/find-care-rx', response: 'error' });
  const reloading = page.waitForRequest(/find-care-rx/);
  await page.getByRole('tab').first().click();
  await reloading;
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('pharmacyRx-error').waitFor();
  await look('Pharmacy', 'error');
});

tour('pharmacy by single sign-on', /Samuel/, async ({ page, look }) => {
  await page.getByTestId('bottom-tab-pharmacy-prime').click();
  await page.getByTestId('pharmacy-prime-therapeutics-button').waitFor();
  await look('PharmacyPrimeSso');
  await page.getByTestId('pharmacy-rx-coverage').getByRole('button').click();
  await look('CoverageDetail', 'pharmacy');
});

tour('pharmacy by single sign-on, failed', /Samuel/, async ({ page, control, look }) => {
  control.behave({ path: '*/primeSSO', response: 'error' });
  await page.getByTestId('bottom-tab-pharmacy-prime').click();
  await page.getByTestId('pharmacy-prime-error').waitFor();
  await look('PharmacyPrimeSso', 'error');
});
