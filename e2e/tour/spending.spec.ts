import { tour } from './tour';

tour('spending', /Victor/, async ({ page, t, look }) => {
  await page.getByTestId('progress-ring').first().click();
  await look('SpendingSummary');
  await page.getByRole('button', { name: t('screens.spendingSummary.individualMedicalOutOfPocket') }).click();
  await look('SpendingDetails');
  await page.getByRole('button', { name: t('screens.spendingGlossary.title') }).click();
  await look('SpendingGlossary');
});

tour('spending accounts', /Elena/, async ({ page, t, look }) => {
  const press = (key: string) => page.getByRole('button', { name: t(key) }).click();
  await page.getByTestId('bottom-tab-claims').click();
  await press('screens.home.spendingAccounts.hca');
  await look('SpendingAccountLanding', 'hca');
  await press('controls.back');
  await press('screens.home.spendingAccounts.hsa');
  await look('SpendingAccountLanding', 'hsa');
  await press('screens.spendingAccount.viewFullHistory');
  await look('SpendingTransactionHistory');
});

tour('an account without transactions', /Rosa/, async ({ page, t, look }) => {
  await page.getByRole('button', { name: t('screens.home.spendingAccounts.hra') }).click();
  await look('SpendingAccountLanding', 'empty');
});
