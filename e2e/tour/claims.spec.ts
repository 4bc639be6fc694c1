import { tour } from './tour';

tour('claims', /Elena/, async ({ page, t, look }) => {
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claim-card-heading').first().waitFor();
  await look('Claims');
  await page.getByTestId('claim-card-40127').getByRole('button').click();
  const eob = page.getByRole('link', { name: t('global.eobLinkLabel') });
  await eob.waitFor();
  await look('ClaimDetail');
  await eob.click();
  await page.getByText(t('screens.claimEob.downloadSuccessful')).waitFor();
  await look('ClaimEob');
  await page.goBack();
  await page.getByRole('button', { name: t('screens.claimTerms.title') }).click();
  await look('ClaimTerms');
});

tour('claim filters', /Elena/, async ({ page, t, look }) => {
  const press = (key: string) => page.getByRole('button', { name: t(key), exact: true }).click();

  await page.getByTestId('bottom-tab-claims').click();
  await page.getByRole('link', { name: t('screens.claims.see_all') }).click();
  await look('ClaimsSummary');
  await press('components.claimsFiltersContainer.screenHeading');
  await look('FiltersClaims');
  await press('components.filterDateRange.editFilterLabel');
  await look('FilterClaimsByDateRange');
  await page.goBack();
  await press('components.filterMember.editFilterLabel');
  await look('FilterClaimsByMember');
  await page.goBack();
  await press('components.filterProvider.editFilterLabel');
  await look('FilterClaimsByProvider');
});
