import { afterResponse, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  drugTyping: { name: 'characters lost while typing a drug name', unit: 'characters', limit: 0 },
  drugResults: { name: 'drug results show after their response', unit: 'ms', limit: 200 },
  pharmacyMap: { name: 'map with 60 pins is ready after its response', unit: 'ms', limit: 800 },
  pharmacyPin: { name: 'pin is selected', unit: 'ms', limit: 150 },
};

const pin = '[data-testid^="location-map-marker-"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  const field = page.getByTestId('drug-search-input');
  await field.waitFor();
  await page.waitForTimeout(1000);

  const drugResults = await afterResponse(page, '/drugSearch', '[data-testid="drug-search-result"]', () =>
    field.fill('tablet'),
  );
  // Each pause lets a search start, so that its results render while the next word is typed.
  const words = ['metoprolol ', 'succinate ', '50 mg ', 'extended'];
  await field.clear();
  for (const word of words) {
    await field.pressSequentially(word, { delay: 30 });
    await page.waitForTimeout(290);
  }
  const drugTyping = words.join('').length - (await field.inputValue()).length;
  await field.clear();

  // One page of 60, so that a new map is built with all the pins.
  await page.route('**/pharmacy-search?*', (route) =>
    route.continue({ url: route.request().url().replace('resultsPerPage=20', 'resultsPerPage=60') }),
  );
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  const pharmacyMap = await afterResponse(
    page,
    '/pharmacy-search',
    `body:has(${pin}[aria-current="true"]) [data-testid="pharmacy-list-content"]`,
    () => page.keyboard.press('Enter'),
  );
  // Some of the 60 pharmacies have no position, and no pin.
  await page.locator(pin).nth(50).waitFor();
  await page.waitForTimeout(1000);

  const pharmacyPin = await timed(page, '[data-testid="pharmacy-detail-content"]', () =>
    page.locator(pin).nth(30).press('Enter'),
  );
  return { drugTyping, drugResults, pharmacyMap, pharmacyPin };
}

export default scenario({ metrics, run });
