import { homeTown } from '../../sandbox/places.ts';
import { afterResponse, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  providerMap: { name: 'providers are on the map after their response', unit: 'ms', limit: 800 },
  providerPin: { name: 'one of 60 pins is selected', unit: 'ms', limit: 150 },
};

const pins = '[data-testid^="location-map-marker-"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Dolores/);
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('choose-a-new-pcp-button').click();
  await page.getByRole('button', { name: 'Not Now' }).click();
  await page.getByLabel('*Location or Zip Code').fill(homeTown.zip);
  await page.getByRole('combobox', { name: '*Distance' }).click();
  await page.getByRole('option', { name: '10 miles' }).click();
  await page.getByTestId('provider-search-button').click();
  const providerMap = await afterResponse(page, '/pcp/search', `${pins}[data-testid$="-active"]`, () =>
    page.getByRole('button', { name: 'Continue' }).click(),
  );

  for (const count of [40, 60]) {
    await page.getByTestId('provider-list-content-load-more-button').click();
    await page
      .locator(pins)
      .nth(count - 1)
      .waitFor();
  }
  await page.waitForTimeout(1000);
  const providerPin = await timed(page, '[data-testid="provider-detail-choose-provider-button"]', () =>
    page.locator(pins).nth(30).press('Enter'),
  );
  return { providerMap, providerPin };
}

export default scenario({ metrics, run });
