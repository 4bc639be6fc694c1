import { tour } from './tour';

tour('dashboard', /Elena/, async ({ page, control, look }) => {
  const ring = page.getByTestId('progress-ring').first();
  await ring.waitFor();
  await look('Dashboard');
  await ring.evaluate((node) => node.scrollIntoView({ block: 'center' }));
  await look('Dashboard', 'spending');
  await page.getByTestId('eo-nudge-card-0').evaluate((node) => node.scrollIntoView());
  await look('Dashboard', 'nudges');
  await page.getByTestId('footer-link-EAP').evaluate((node) => node.scrollIntoView());
  await look('Dashboard', 'footer');
  await page.getByTestId('home-plan-line').click();
  await look('PlanSelection');

  control.behave({ path: '/api/plans/*/home', delay: 4000, response: 'error' });
  await page.getByTestId('user-plan').last().click();
  await look('PlanSelection', 'loading');
  await page.getByTestId('plan-selection-error').waitFor();
  await look('PlanSelection', 'error');
});

tour('dashboard that fails and loads again', /Noah/, async ({ page, control, look, t, signIn, signOut }) => {
  await page.getByTestId('progress-ring').first().waitFor();
  await look('Dashboard', 'dental');

  await signOut();
  control.behave({ path: '*/claims', response: 'error' });
  await signIn(/Noah/);
  const retry = page.getByRole('button', { name: t('screens.home.section.tryAgain') });
  await retry.waitFor();
  await look('Dashboard', 'error');

  control.behave({ path: '*/claims', delay: 20_000 });
  await retry.click();
  await look('Dashboard', 'loading');
});

tour('paperless offer', /Hannah/, async ({ page, look, t }) => {
  await page.getByTestId('go-paperless-button').click();
  await page.getByText(t('screens.paperlessConfirmation.title')).waitFor();
  await look('Dashboard', 'paperless');
});
