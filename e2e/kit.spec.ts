import { glob, readFile } from 'node:fs/promises';

import { expect, type Page } from '@playwright/test';

import { galleryFolder } from '../scripts/browserBuild.ts';

import { accessibilityViolations } from './accessibilityViolations.ts';
import { clippedTexts } from './clippedTexts.ts';
import { test } from './gallery.ts';

const locales = ['en-US', 'es-MX'];

// These tests visit every group in sequence.
const allGroupsTimeout = 180_000;

for (const locale of locales) {
  for (const colorScheme of ['light', 'dark'] as const) {
    test.describe(`${locale}, ${colorScheme}`, () => {
      test.use({ locale, colorScheme });

      test('no component has accessibility violations', async ({ page, gallery }) => {
        test.setTimeout(allGroupsTimeout);
        for (const group of await gallery.groups()) {
          await gallery.open(group);
          expect.soft(await accessibilityViolations(page, colorScheme), group).toEqual([]);
        }
      });
    });
  }

  for (const textSize of [100, 200]) {
    test.describe(`${locale}, text size ${textSize}%`, () => {
      test.use({ locale, textSize });

      test('no text is clipped or overlapped', async ({ page, gallery }) => {
        test.setTimeout(allGroupsTimeout);
        for (const group of await gallery.groups()) {
          await gallery.open(group);
          expect.soft(await clippedTexts(page), group).toEqual([]);
        }
      });
    });
  }
}

test('a narrow phone shows each of three segments in full', async ({ page, gallery }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await gallery.open('choices');
  const labels = page.getByText('Nonparticipating');
  await expect(labels).toHaveCount(2);
  for (const label of await labels.all()) expect((await label.boundingBox())?.height).toBeLessThan(30);
});

const hasFocusInside = (page: Page) =>
  page.evaluate(() => document.activeElement?.closest('dialog[open]') !== null);

const modals = [
  ['messages', 'dialog'],
  ['messages', 'question'],
  ['messages', 'popup'],
  ['dates', /Effective date/],
  ['dates', 'Choose a range'],
  ['sheets', 'Open notes'],
  ['sheets', 'Open information'],
] as const;

for (const [group, name] of modals) {
  test(`the modal opened by "${name}" traps and restores focus`, async ({ page, gallery }) => {
    await gallery.open(group);
    const opener = page.getByRole('button', { name, exact: true });
    await opener.focus();
    await page.keyboard.press('Enter');
    await expect.poll(() => hasFocusInside(page)).toBe(true);
    expect(await accessibilityViolations(page, 'light')).toEqual([]);
    expect(await clippedTexts(page)).toEqual([]);

    for (const key of [...Array(12).fill('Tab'), ...Array(14).fill('Shift+Tab')]) {
      await page.keyboard.press(key);
      expect(await hasFocusInside(page)).toBe(true);
    }
    await page.keyboard.press('Escape');
    await expect(opener).toBeFocused();
    await expect(page.locator('dialog')).toHaveCount(0);
  });
}

for (const [group, name] of [
  ['fields', 'Distance'],
  ['choices', 'Member'],
] as const) {
  test(`the "${name}" dropdown keeps focus on its field`, async ({ page, gallery }) => {
    await gallery.open(group);
    const field = page.getByRole('combobox', { name, exact: true });
    const menu = page.getByRole('listbox');
    await field.focus();
    await page.keyboard.press('Enter');
    await expect(menu).toBeVisible();
    expect(await accessibilityViolations(page, 'light')).toEqual([]);
    await page.keyboard.press('Escape');
    await expect(menu).toBeHidden();
    await expect(field).toBeFocused();

    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('End');
    await page.keyboard.press('Enter');
    await expect(menu).toBeHidden();
    await expect(field).toBeFocused();
    await expect(field).toContainText(/100 miles|Somebody/);
  });
}

test('a link’s touch target is only as wide as its text', async ({ page, gallery }) => {
  await gallery.open('controls');
  const box = await page.getByRole('link', { name: 'Change your plan' }).boundingBox();
  expect(box?.width).toBeLessThan(200);
});

test('a carousel advances by two cards when "next" is pressed twice', async ({ page, gallery }) => {
  await gallery.open('carousel');
  await page.getByRole('button', { name: 'Next page' }).dblclick();
  await expect(page.getByText('on item 2')).toBeVisible();
});

test('a carousel pages to the card that gets the focus', async ({ page, gallery }) => {
  await gallery.open('carousel');
  const cards = page.getByTestId('card-inner-container');
  await cards.first().focus();
  await page.keyboard.press('Tab');
  await expect(cards.nth(1)).toBeFocused();
  await expect(page.getByText('on item 1')).toBeVisible();
  await expect(cards.nth(1)).toBeInViewport({ ratio: 1 });
});

test('a lowered sheet stays in place when its content gets the focus, or a keyboard opens', async ({
  page,
  gallery,
}) => {
  await gallery.open('sheets');
  await page.getByRole('button', { name: 'Open notes' }).press('Enter');
  const handle = page.getByRole('button', { name: 'Change height' });
  const top = async () => Math.round((await handle.boundingBox())!.y);
  await handle.press('Enter');
  await expect.poll(top).toBe(430);
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('swipeable-sheet-scroll-view')).toBeFocused();
  expect(await top()).toBe(430);

  await page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: 400 });
    visualViewport?.dispatchEvent(new Event('resize'));
    return new Promise(requestAnimationFrame);
  });
  expect(await top()).toBe(430);
});

test('a press beside a sheet closes it in a wide window', async ({ page, gallery }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await gallery.open('sheets');
  await page.getByRole('button', { name: 'Open notes' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.mouse.click(40, 400);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const hasPopovers of [true, false]) {
  const title = `nothing covers a menu, or a toast when a dialog opens, ${hasPopovers ? 'with' : 'without'} popovers`;
  test(title, async ({ page, gallery }) => {
    const open = async (group: string) => {
      await gallery.open(group);
      // Browsers without popovers have no style that hides them.
      if (!hasPopovers) await page.addStyleTag({ content: '[popover] { display: block; }' });
    };
    if (!hasPopovers) {
      await page.addInitScript(() => Reflect.deleteProperty(HTMLElement.prototype, 'showPopover'));
    }
    await open('fields');
    const field = page.getByRole('combobox', { name: 'Distance', exact: true });
    await field.click();
    await page.getByRole('option', { name: '100 miles' }).click();
    await expect(field).toContainText('100 miles');

    await open('messages');
    await page.getByTestId('error').click();
    await page.getByTestId('dialog').press('Enter');
    const dialog = page.getByRole('alertdialog');
    const toast = dialog.getByRole('alert');
    await toast.getByRole('button', { name: 'Close' }).click();
    await expect(toast).toHaveCount(0);
    await expect(dialog).toBeVisible();
  });
}

test('switches, segments and calendars work without a mouse', async ({ page, gallery }) => {
  await gallery.open('choices');
  const paperless = page.getByRole('switch', { name: 'Paperless' });
  await paperless.press('Space');
  await expect(paperless).not.toBeChecked();

  const lists = page.getByRole('tablist').first().getByRole('tab');
  await lists.first().press('ArrowRight');
  await expect(lists.last()).toBeFocused();
  await expect(lists.last()).toHaveAttribute('aria-selected', 'true');

  await gallery.open('dates');
  const day = (name: string) => page.getByRole('gridcell', { name });
  await day('May 15').press('ArrowRight');
  await expect(day('May 16')).toBeFocused();
  // Goes back in the browser.
  await page.keyboard.press('Alt+ArrowLeft');
  await expect(day('May 16')).toBeFocused();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(`high contrast, ${colorScheme}`, () => {
    test.use({ colorScheme, contextOptions: { forcedColors: 'active' } });

    test('switches, options and carousels show their state, and an icon button its icon', async ({
      page,
      gallery,
    }) => {
      await gallery.open('choices');
      const switches = page.getByRole('switch');
      expect(await switches.nth(0).screenshot()).not.toEqual(await switches.nth(1).screenshot());

      await gallery.open('controls');
      const ownColor = /^rgb\((?!0, 0, 0|255, 255, 255)/;
      await expect(page.getByTestId('icon-button').first()).toHaveCSS('background-color', ownColor);

      await gallery.open('fields');
      await page.getByRole('combobox').first().press('ArrowDown');
      await expect(page.getByRole('option').first()).toHaveCSS('background-color', ownColor);

      await gallery.open('carousel');
      const dot = page.getByTestId('left-align-carousel-pagination').locator('div:empty').first();
      const pageColor = colorScheme === 'dark' ? 'rgb(0, 0, 0)' : 'rgb(255, 255, 255)';
      await expect(dot).not.toHaveCSS('background-color', pageColor);
    });
  });
}

test('a form shows validation errors, asks for confirmation and reports success', async ({
  page,
  gallery,
}) => {
  await gallery.open('form');
  const save = page.getByRole('button', { name: 'Save' });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText(['Enter the name of a doctor.', 'Choose the first day.']);

  await page.getByRole('textbox', { name: 'New doctor' }).fill('Dr. Osei');
  await page.getByRole('button', { name: /^From/ }).click();
  await page.getByRole('gridcell', { name: /May 16/ }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);

  await save.click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Change' }).click();
  await expect(page.getByRole('alert')).toContainText('Dr. Osei looks after Ana Rivera.');
});

test('the gallery is excluded from the app build', async () => {
  const hasGallery = async (folder: string) => {
    for await (const file of glob(`${folder}/**/*.js`)) {
      if ((await readFile(file, 'utf8')).includes('Interface kit')) return true;
    }
    return false;
  };
  expect(await hasGallery(galleryFolder)).toBe(true);
  expect(await hasGallery('dist')).toBe(false);
});
