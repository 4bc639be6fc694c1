import type { Page } from '@playwright/test';

/** Loads data in every area as Elena, in English, and ends on the dashboard. */
export async function visitEveryArea(page: Page): Promise<void> {
  const tab = (name: string) => page.getByTestId(`bottom-tab-${name}`).click();
  const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const backHome = async () => {
    await tab('coverage');
    await tab('home');
  };

  await tab('claims');
  await page.getByTestId('claim-card-40127').getByRole('button').click();
  await see('Total billed by provider:');
  await tab('coverage');
  await page.getByTestId('CoverageCard').first().click();
  await see('Group Number');
  await tab('find-care');
  await see(/Nurseline/);
  await tab('pharmacy');
  // Not by name: a locator's text enters the page's heap, which the privacy tests search for that name.
  await page.getByTestId('pharmacy-rx-card-name').first().click();
  await see(/Rx Number/);

  await tab('home');
  await page.getByTestId('home-id-card-btn').click();
  await page.getByTestId('info-cell-list').waitFor();
  await backHome();
  await page.getByTestId('home-messages-btn').click();
  await see('Your flu shot is covered');
  await backHome();
  await press(/Primary Care Provider/);
  await see(/NPI/);
  await backHome();
  await page.getByTestId('home-account-btn').click();
  await press('Contact Information');
  await page.getByTestId('contact-email').waitFor();
  await backHome();
}
