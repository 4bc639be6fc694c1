import type { Locator } from '@playwright/test';

import { expect, test } from './application';
import { press } from './buttons';
import { clippedTexts } from './clippedTexts';
import { brokenWords, setTextSize } from './textSize';

/** The vertical center of what an icon shows, or of the first line of a text. */
const centerOf = (locator: Locator): Promise<number> =>
  locator.evaluate((element) => {
    const range = document.createRange();
    range.selectNodeContents(element);
    const box = element.querySelector('path')?.getBoundingClientRect() ?? range.getClientRects()[0];
    return box.top + box.height / 2;
  });

test('the icons of claims and plans are level with their titles', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  const claim = page
    .getByTestId(/^claim-card-\d/)
    .filter({ has: page.getByTestId('past-claims-dental-icon') });
  const plans = page.getByTestId('CoverageCard');
  const levelOf = async (icon: Locator, title: Locator) =>
    Math.abs((await centerOf(icon)) - (await centerOf(title)));

  const dentalIcon = claim.first().getByTestId('past-claims-dental-icon');
  expect(await levelOf(dentalIcon, claim.first().getByTestId('claim-card-heading'))).toBeLessThan(1.5);
  await page.getByRole('tab', { name: 'Coverage' }).click();
  await plans.first().waitFor();
  for (const plan of await plans.all()) {
    const level = await levelOf(
      plan.getByTestId('coverage-type-icon'),
      plan.getByTestId('coverage-plan-name'),
    );
    expect.soft(level, await plan.innerText()).toBeLessThan(1.5);
  }
});

test('the medicine cabinet comes right below the recent drug searches', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  const field = page.getByTestId('drug-search-input');
  await field.fill('atorva');
  await press(page, 'Atorvastatin 20 mg Tablet');
  await press(page, 'Cancel');
  await field.click();
  const search = (await page.getByTestId('recent-search').boundingBox())!;
  const cabinet = (await page.getByRole('heading', { name: 'From Medicine Cabinet' }).boundingBox())!;
  expect(cabinet.y - (search.y + search.height)).toBeLessThan(4);
});

test('the medicine cabinet fills the screen below the recent drug searches', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
  await page.getByTestId('drug-search-input').fill('atorva');
  await press(page, 'Atorvastatin 20 mg Tablet');
  await press(page, 'Back');
  await page.getByTestId('drug-search-input').click();
  await page.getByTestId('recent-search').waitFor();
  await expect(page.getByTestId('cabinet-shortcut').nth(5)).toBeInViewport({ ratio: 1 });
});

test('a short medicine cabinet leaves room for the recent drug searches', async ({ application }) => {
  const { page, signIn } = application;
  await page.setViewportSize({ width: 390, height: 640 });
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  for (const drug of ['Atorvastatin 20 mg Tablet', 'Meloxicam 15 mg Tablet', 'Warfarin 5 mg Tablet']) {
    await page.getByTestId('drug-search-input').fill(drug.slice(0, 6));
    await press(page, drug);
    await press(page, 'Cancel');
  }
  await page.getByTestId('drug-search-input').click();
  await expect(page.getByTestId('cabinet-shortcut').nth(1)).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('recent-search').nth(2)).toBeInViewport({ ratio: 1 });
});

test('the medicine cabinet leaves room for the search hint on a laptop', async ({ application }) => {
  const { page, signIn } = application;
  await page.setViewportSize({ width: 1366, height: 768 });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
  await page.getByRole('heading', { name: 'From Medicine Cabinet' }).waitFor();
  await expect(page.getByText('Start your search')).toBeInViewport({ ratio: 1 });
});

test('the unit of a test result stays at the right in large text', async ({ application }) => {
  const { page, signIn } = application;
  await setTextSize(page, 200);
  await signIn(/Victor/);
  await page.getByRole('button', { name: 'My Health History' }).click();
  await page.getByTestId('my-health-history-test-results').click();
  const { x, width } = (await page.getByTestId('test-result-detail-card-unit-title').first().boundingBox())!;
  expect(x + width).toBeGreaterThan(340);
});

test('long names and a large amount fit a small window', async ({ application: { page, signIn } }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  const longTexts: Record<string, string> = {
    testName: 'MICROALBUMIN/CREATININE RATIO, RANDOM URINE',
    units: 'mcg/mg creat',
    drugName: 'HYDROXYCHLOROQUINE SULFATE',
    totalMemberSavings: '1234.56',
  };
  await page.route(/healthHistory|medicationCabinet(PriorAuthorization|Savings)/, async (route) => {
    const response = await route.fetch();
    const body = JSON.parse(await response.text(), (key, value) => longTexts[key] ?? value);
    await route.fulfill({ response, json: body });
  });
  await signIn(/Elena/);
  await page.getByRole('button', { name: 'My Health History' }).click();
  await page.getByTestId('my-health-history-test-results').click();
  await expect(page.getByText(longTexts.units).first()).toBeInViewport({ ratio: 1 });

  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByText('$1,234.56').first().waitFor();
  expect(await brokenWords(page)).toEqual([]);

  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('clinical-reviews').click();
  await page.getByText(longTexts.drugName).first().waitFor();
  expect([...(await clippedTexts(page)), ...(await brokenWords(page))]).toEqual([]);
  await page.getByText(longTexts.drugName).first().click();
  await page.getByTestId('screen-ClinicalReviewDetails').waitFor();
  expect(await clippedTexts(page)).toEqual([]);
});

for (const { size, width } of [
  { size: 130, width: 390 },
  { size: 150, width: 390 },
  { size: 200, width: 320 },
]) {
  test.describe(`text size ${size}%, ${width} wide`, () => {
    test.use({ viewport: { width, height: 844 } });

    test('each step of a claim has its label, and amounts stay in their place', async ({ application }) => {
      const { page, signIn } = application;
      await setTextSize(page, size);
      await signIn(/Elena/);
      const tracker = page.getByTestId(/^claim-status-tracker/).first();
      const largestDistance = async () => {
        const circles = await tracker.evaluate((element) =>
          [...element.querySelectorAll('div')]
            .map((part) => part.getBoundingClientRect())
            .filter((box) => box.width === 17 && box.height === 17)
            .map((box) => box.top + box.height / 2),
        );
        const labels = ['Received', 'Processing', 'Decision'].map((label) =>
          centerOf(tracker.getByText(label)),
        );
        const centers = await Promise.all(labels);
        return Math.max(...centers.map((center, index) => Math.abs(center - circles[index])));
      };
      // A taller card that appears beside this one moves its steps between the measurements.
      await expect.poll(largestDistance).toBeLessThan(2);

      const rings = page.getByTestId('progress-ring');
      await expect(rings).toHaveCount(2);
      for (const ring of await rings.all()) {
        const { width: ringWidth } = (await ring.boundingBox())!;
        for (const amount of await ring.getByText('$').all())
          expect((await amount.boundingBox())!.width).toBeLessThan(ringWidth * 0.76);
      }

      await rings.first().click();
      const tier = page.getByTestId('spend-summary-card-tier').first();
      const [end, ...ends] = await Promise.all(
        [tier, tier.getByText('remaining'), tier.getByText('$').last()].map(async (part) => {
          const box = (await part.boundingBox())!;
          return Math.round(box.x + box.width);
        }),
      );
      expect(ends).toEqual([end, end]);
    });
  });
}

test('a print has all of the open screen, a page of a list, or the dialog, but no menu', async ({
  application,
}) => {
  const { page, signIn } = application;
  const countPages = async () =>
    (await page.pdf({ format: 'A6' })).toString('latin1').match(/\/Type \/Page\b/g)?.length;
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  const row = page.getByTestId('message-OUT-0');
  await expect(row).toBeVisible();
  expect(await countPages()).toBe(1);
  await page.emulateMedia({ media: 'print' });
  await expect(row).toBeInViewport();
  await page.emulateMedia({ media: null });

  await page.getByTestId('messageCenter.createMessage').click();
  await page.getByRole('combobox').first().click();
  const menu = page.getByRole('listbox');
  await expect(menu).toBeVisible();
  await page.emulateMedia({ media: 'print' });
  await expect(menu).toBeHidden();
  await page.emulateMedia({ media: null });
  await page.keyboard.press('Escape');
  await page.getByTestId('navigation-button-cancel').click();

  await row.click();
  await page.getByTestId('message-detail-0').click();
  await expect(page.getByText(/^The first bill/)).toBeVisible();
  expect(await countPages()).toBeGreaterThan(1);
  await page.getByRole('button', { name: 'Trash' }).last().press('Enter');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  expect(await countPages()).toBe(1);
});

test.describe('in a page zoomed to 300%', () => {
  test.use({ viewport: { width: 455, height: 217 }, hasTouch: false });

  test('the messages can be scrolled to, and another tab begins at its top', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    await page.getByTestId('home-messages-btn').click();
    const message = page.getByTestId('message-OUT-0');
    await message.waitFor();
    await page.getByRole('searchbox').hover();
    await page.mouse.wheel(0, 110);
    await expect(message).toBeInViewport({ ratio: 1 });
    await page.mouse.wheel(0, 200);
    await page.getByTestId('bottom-tab-claims').click();
    await expect(page.getByRole('heading', { name: 'Claims', exact: true })).toBeInViewport({ ratio: 1 });
  });

  test('the question for a place takes the typing, and a recent search can be pressed', async ({
    application: { page, signIn },
  }) => {
    await signIn(/Priya/);
    await page.getByTestId('bottom-tab-find-rx').click();
    await page.getByTestId('drug-search-input').fill('atorva');
    await page.getByTestId('drug-search-result').first().click();
    await expect(page.getByRole('alertdialog').getByRole('textbox')).toBeFocused();
    await page.keyboard.type('55120');
    await page.keyboard.press('Enter');
    await page.getByTestId('screen-DrugDetails').waitFor();
    await page.goBack();
    await page.getByTestId('recent-search').click();
    await expect(page.getByRole('alertdialog')).toBeVisible();
  });
});

test.describe('in dark high contrast', () => {
  test.use({ colorScheme: 'dark', contextOptions: { forcedColors: 'active' } });

  test('the labels of choices have no background of their own', async ({ application: { page, signIn } }) => {
    const black = 'rgb(0, 0, 0)';
    const colorsBehindLabels = () =>
      page.locator(':is([role=radio], [role=checkbox]) [dir=auto]').evaluateAll((labels) => {
        const colors = labels.map((label) => {
          let element: Element = label;
          const color = () => getComputedStyle(element).backgroundColor;
          while (color() === 'rgba(0, 0, 0, 0)') element = element.parentElement!;
          return color();
        });
        return [...new Set(colors)];
      });
    await signIn(/Elena/);
    await page.getByTestId('home-plan-line').click();
    await expect.poll(colorsBehindLabels).toEqual([black]);
    await page.goBack();
    await page.getByTestId('home-account-btn').click();
    await press(page, 'Language Preferences');
    await expect.poll(colorsBehindLabels).toEqual([black]);
    const chosen = page.getByRole('radio', { checked: true }).first();
    await expect(chosen.locator('div:empty')).not.toHaveCSS('background-color', black);

    await page.getByRole('tab', { name: 'Claims' }).click();
    await page.getByRole('link', { name: 'See all' }).click();
    await press(page, 'Claims Filters');
    await expect.poll(colorsBehindLabels).toEqual([black]);
  });
});
