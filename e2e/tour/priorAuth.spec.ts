import { expect } from '../application';

import { tour } from './tour';

tour('prior authorizations', /Elena/, async ({ page, t, look }) => {
  const press = (key: string) => page.getByRole('button', { name: t(key), exact: true }).click();
  const section = page.getByTestId('home-prior-auth-section');

  await section.getByRole('button', { name: /E310442100/ }).scrollIntoViewIfNeeded();
  await look('Dashboard', 'prior-auth');
  await section.getByRole('link').click();
  await look('PriorAuthReferrals');
  await page.getByTestId('prior-auth-filter-btn').click();
  await look('PriorAuthFilters');
  await press('components.filterDateRange.editFilterLabel');
  await look('PriorAuthReferralFilterByDateRange');
  await page.goBack();
  await press('components.filterMember.editFilterLabel');
  await look('PriorAuthReferralFilterByMember');
  await page.goBack();
  await page.getByRole('checkbox', { name: t('components.badge.partiallyApproved') }).click();
  await page.getByTestId('filter-apply-btn').click();
  await look('PriorAuthReferrals', 'filtered');
  await page.getByRole('button', { name: /E310442109/ }).click();
  await page.getByTestId('prior-auth-details').waitFor();
  await look('PriorAuthReferralDetails');
  await page
    .getByRole('button', { name: t('controls.about', { name: t('screens.priorAuthTerms.title') }) })
    .click();
  await look('PriorAuthTerms');
});

tour('referrals and recommended reviews', /Elena/, async ({ page, t, look }) => {
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claims--recommended-clinicial-reviews-nudge-card').click();
  await look('RecommendedClinicalReviews');
  await page.getByRole('button', { name: /E310442103/ }).click();
  await page.getByTestId('recommended-clinical-review-details').waitFor();
  await look('RecommendedClinicalReviewDetails');
  await page.goBack();
  await page.getByTestId('recommended-clinical-review-filter-btn').click();
  await look('PriorAuthFilters', 'reviews');
  await page.getByTestId('filter-cancel-btn').click();
  await page.getByRole('button', { name: t('controls.back') }).click();

  await page.getByTestId('claims--prior-authorization-referral-nudge-card').click();
  await page.getByRole('tab', { name: t('screens.priorAuthReferral.title_referral') }).click();
  await page.getByRole('button', { name: /E310442102/ }).click();
  await page.getByTestId('prior-auth-details').waitFor();
  await look('PriorAuthReferralDetails', 'referral');
  await expect(page.getByText(/: APPROVED$/)).toHaveCount(0);
  await page.goBack();
  await page.getByTestId('referral-filter-btn').click();
  await look('ReferralFilters');
  await page.getByRole('button', { name: t('screens.referralFilters.selectReferredToLabel') }).click();
  await look('PriorAuthReferralFilterByProvider');
});

tour('health history', /Victor/, async ({ page, t, look }) => {
  await page.getByRole('button', { name: t('screens.home.footerLinks.myHealthHistory.title') }).click();
  const banner = page.getByTestId('my-health-history-banner-container');
  await banner.waitFor();
  await look('MyHealthHistoryScreen');
  await banner.click();
  await look('MyHealthHistorySummary');
  await page.getByRole('button', { name: t('global.done') }).click();
  await page.getByTestId('my-health-history-doctor-visits').click();
  await look('MyHealthHistoryDoctorVisits');
  await page.goBack();
  await page.getByTestId('my-health-history-test-results').click();
  await look('MyHealthHistoryTestResults');
});
