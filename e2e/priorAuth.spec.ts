import { type Application, expect, test } from './application';
import { press } from './buttons';

const failOnce = ({ control }: Application, path: string) =>
  control.behave({ path, response: 'error', times: 1 });

test('each dashboard card opens its own record', async ({ application }) => {
  const { page, signIn } = application;
  failOnce(application, '*/preAuthReferrals');
  failOnce(application, '*/preauth-referrals/*');
  await signIn(/Elena/);
  await page
    .getByTestId('home-prior-auth-section')
    .getByRole('button', { name: /try again/i })
    .click();

  await press(application.page, /E310442100/);
  await press(application.page, /try again/i);
  const details = page.getByTestId('prior-auth-details');
  await expect(details).toContainText('Member: ELENA M WHITAKER');

  await press(application.page, 'Back');
  await press(application.page, /E310442101/);
  await expect(details).toContainText('Member: MARCUS WHITAKER');
  await expect(details).toContainText('1. MRI of the knee');
});

test('a parent finds a child’s denied request with the filters', async ({ application }) => {
  const { page, signIn } = application;
  failOnce(application, '*/preAuthReferrals');
  await signIn(/Elena/);
  await expect(page.getByText(/trouble loading your prior authorizations/)).toBeVisible();
  await page.getByRole('tab', { name: 'Claims' }).click();
  await press(application.page, /^Prior Authorizations & Referrals/);

  await press(application.page, 'Prior Auth Filters');
  await page.getByRole('checkbox', { name: 'Denied' }).click();
  await press(application.page, 'Select Member');
  await page.getByRole('checkbox', { name: /^Theo Whitaker/ }).click();
  await page.getByTestId('apply-button').click();
  await page.getByTestId('filter-apply-btn').click();
  await expect(page.getByText('Displaying 1 of 7 prior authorizations')).toBeVisible();

  await press(application.page, /THEO WHITAKER/);
  await expect(page.getByTestId('prior-auth-details').getByRole('alert')).toContainText('has been denied');
  await expect(page.getByTestId('service-request')).toContainText('medically necessary');
});

test('a member reads a spouse’s test result, also after a failed refresh', async ({ application }) => {
  const { page, signIn } = application;
  failOnce(application, '*/healthHistory');
  await signIn(/Elena/);
  await press(application.page, /^My Health History/);
  await press(application.page, /try again/i);
  const picker = page.getByTestId('member-picker');
  await picker.getByText('ELENA WHITAKER').click();
  await page.getByText('MARCUS WHITAKER').last().click();

  failOnce(application, '*/healthHistory');
  await press(application.page, 'Refresh');
  await press(application.page, /try again/i);
  await expect(picker).toContainText('MARCUS WHITAKER');
  await press(application.page, 'Test Results');
  await expect(page.getByTestId('my-health-history-card-0')).toContainText(/Vitamin D.*ng\/mL.*Results:34/);
});
