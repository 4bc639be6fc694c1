import { tour } from './tour';

tour('claims', /Elena/, async ({ page, t, look }) => {
  const press = (key: string) => page.getByRole('button', { name: t(key), exact: true }).click();

  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claim-card-heading').first().waitFor();
  await look('Claims');
  await page.getByRole('link', { name: t('screens.claims.see_all') }).click();
  await look('ClaimsSummary');
  await press('components.claimsFiltersContainer.screenHeading');
  await look('FiltersClaims');
});
