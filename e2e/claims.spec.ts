import { readFile } from 'node:fs/promises';

import { type Application, expect, test } from './application';
import { press } from './buttons';

const openList = async ({ page }: Application) => {
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
};

const narrowToDentalClaimOfIris = async (application: Application) => {
  const { page } = application;
  await press(application.page, 'Claims Filters');
  await press(application.page, 'Select Date Range');
  await page.getByRole('radio', { name: 'Previous year' }).click();
  await press(application.page, 'Apply');
  await press(application.page, 'Select Member');
  await page.getByRole('checkbox', { name: /^Iris Whitaker/ }).click();
  // Double-click on purpose: "Reset" appears where "Apply" was.
  await page.getByRole('button', { name: 'Apply', exact: true }).dblclick();
  await page.getByRole('checkbox', { name: 'Dental' }).click();
  await press(application.page, 'Apply');
  await expect(page.getByText('Displaying 1 of 40 claims')).toBeVisible();
};

/** Opens the only claim in the list and returns the amount owed shown on its card. */
const openOnlyClaim = async ({ page }: Application) => {
  const card = page.getByTestId('filtered-claims-list').getByRole('button');
  await expect(card).toHaveCount(1);
  const [, owed] = /You may owe: (\$[\d.,]+)/.exec(await card.innerText()) ?? [];
  await card.click();
  return owed;
};

/** The document is saved as soon as it has been downloaded. */
const saveDocument = async ({ page }: Application, download: () => Promise<void>) => {
  const saving = page.waitForEvent('download');
  await download();
  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^claim-eob-\d+\.pdf$/);
  return readFile(await file.path(), 'latin1');
};

test.describe('a member finds a child’s dental claim from last year and saves its EOB', () => {
  test('when all requests succeed', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    await openList(application);
    await narrowToDentalClaimOfIris(application);
    const owed = await openOnlyClaim(application);
    await expect(page.getByTestId('expandable-card-main')).toContainText(`You may owe:${owed}`);
    const openEob = () => page.getByRole('link', { name: 'Full Claim Detail (EOB)' }).click();
    expect(await saveDocument(application, openEob)).toMatch(/^%PDF[^]*Member: IRIS WHITAKER/);
    await page.getByRole('button', { name: 'Back' }).click();
    expect(await saveDocument(application, openEob)).toMatch(/^%PDF/);
  });

  test('when each request fails once', async ({ application }) => {
    const { page, control, signIn } = application;
    const failOnce = (path: string) => control.behave({ path, response: 'error', times: 1 });
    // The dashboard requests the claims first, and the claims tab tries again when it opens.
    control.behave({ path: '*/claims', response: 'error', times: 2 });
    await signIn(/Elena/);
    await page.getByTestId('home-section-error-container').waitFor();
    await page.getByRole('tab', { name: 'Claims' }).click();
    await press(application.page, 'Try Again');
    await page.getByRole('link', { name: 'See all' }).click();
    await narrowToDentalClaimOfIris(application);

    failOnce('*/claims/*');
    const owed = await openOnlyClaim(application);
    await press(application.page, 'Try Again');
    await expect(page.getByTestId('expandable-card-main')).toContainText(`You may owe:${owed}`);

    control.behave({ path: '*/documents/eob', response: 'malformed', times: 1 });
    await page.getByRole('link', { name: 'Full Claim Detail (EOB)' }).click();
    expect(await saveDocument(application, () => press(application.page, 'Try Again'))).toMatch(/^%PDF/);
  });
});

test('a long list keeps its scroll position while a claim is open and resets it when filters change', async ({
  application,
}) => {
  const { page, signIn } = application;
  await signIn(/Grace/);
  await openList(application);
  const cards = page.getByTestId('filtered-claims-list').getByRole('button');
  const newest = await cards.first().innerText();
  await cards.first().hover();
  await page.mouse.wheel(0, 20_000);
  await expect(cards.filter({ hasText: newest })).toHaveCount(0);

  const inView = await cards.evaluateAll((all) =>
    all.findIndex((element) => element.getBoundingClientRect().top > 100),
  );
  const card = cards.nth(inView);
  const position = await card.boundingBox();
  await card.click();
  await press(application.page, 'Back');
  await expect.poll(() => card.boundingBox()).toEqual(position);

  await press(application.page, 'Claims Filters');
  await page.getByRole('checkbox', { name: 'In Process' }).click();
  await press(application.page, 'Apply');
  await expect(page.getByText(/^Displaying \d+ of 3000 claims$/)).toBeVisible();
  const tops = await cards.evaluateAll((all) => all.map((element) => element.getBoundingClientRect().top));
  expect(Math.min(...tops)).toBeGreaterThan(0);
  // The list is virtualized, so off-screen rows are not mounted.
  expect(tops.length).toBeLessThan(20);
});
