import type { Page } from '@playwright/test';

import { expect, test, type Application } from './application';
import { button, press } from './buttons';

/** Opens a modal, and returns what the page must show after going back once. */
type Scenario = (application: Application) => Promise<(page: Page) => Promise<void>>;

async function openNote({ page, signIn }: Application) {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByRole('link', { name: 'See All' }).click();
  await page.getByTestId('current-prescriptions').getByText('Albuterol').click();
  await press(page, 'View Prescription Notes');
  await page.getByRole('textbox', { name: 'Notes' }).fill('Keep one at school.');
}

const isOpen = (testID: string) => (page: Page) => expect(page.getByTestId(testID)).toBeVisible();

const scenarios: Record<string, Scenario> = {
  'asks before it drops a note': async (application) => {
    await openNote(application);
    return async (page) => {
      await expect(page.getByRole('alertdialog', { name: /Close without saving/ })).toBeVisible();
      await press(page, 'Cancel');
      await expect(page.getByRole('textbox', { name: 'Notes' })).toHaveValue('Keep one at school.');
    };
  },
  'keeps a note that is being saved on screen': async (application) => {
    const { page, control } = application;
    await openNote(application);
    control.behave({ path: '*/notes', delay: 4000 });
    await press(page, 'Save');
    await expect(page.getByText('Saving…')).toBeVisible();
    return async () => {
      await page.waitForTimeout(300);
      await expect(page.getByText('Saving…')).toBeVisible();
    };
  },
  'closes the disclaimer over an ID card': async ({ page, signIn }) => {
    await signIn(/Elena/);
    await button(page, 'View ID Card').first().click();
    await page.getByTestId('id-card-share').click();
    await page.getByRole('option', { name: 'Share ID Card' }).click();
    await expect(button(page, 'Continue')).toBeVisible();
    return async () => {
      await expect(button(page, 'Continue')).toBeHidden();
      await isOpen('screen-IdCards')(page);
    };
  },
  'closes a menu': async ({ page, signIn }) => {
    await signIn(/Elena/);
    await button(page, 'View ID Card').first().click();
    await page.getByTestId('id-card-share').click();
    await expect(page.getByRole('option').first()).toBeVisible();
    return async () => {
      await expect(page.getByRole('option')).toHaveCount(0);
      await isOpen('screen-IdCards')(page);
    };
  },
  'cancels an alert': async (application) => {
    await openNote(application);
    await press(application.page, 'Close Notes');
    await expect(application.page.getByRole('alertdialog')).toBeVisible();
    return async (page) => {
      await expect(page.getByRole('alertdialog')).toHaveCount(0);
      await expect(page.getByRole('textbox', { name: 'Notes' })).toHaveValue('Keep one at school.');
    };
  },
  'closes a pharmacy that was opened from the list': async ({ page, signIn }) => {
    await signIn(/Priya/);
    await page.getByTestId('bottom-tab-find-rx').click();
    await page.getByTestId('segmented-control-item--pharmacy').click();
    await page.getByTestId('location-search-input').fill('55120');
    await page.keyboard.press('Enter');
    await page.getByTestId('pharmacy-location-card').first().click();
    await isOpen('pharmacy-detail-content')(page);
    return async () => {
      await expect(page.getByTestId('pharmacy-detail-content')).toHaveCount(0);
      await isOpen('pharmacy-list-content')(page);
    };
  },
};

for (const [title, open] of Object.entries(scenarios)) {
  test(`the browser’s back button ${title}`, async ({ application }) => {
    const expectAfterBack = await open(application);
    await application.page.goBack();
    await expectAfterBack(application.page);
  });
}

/** Otherwise the browser's button skips all of the page's entries. Playwright's `goBack` doesn't. */
test('history entries are added only on a click', async ({ application: { page, signIn } }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.addInitScript(() => {
    const pushState = history.pushState.bind(history);
    history.pushState = (...entry) => {
      pushState(...entry);
      if (window.event?.type !== 'click') reportError(new Error('A history entry was added without a click'));
    };
  });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByTestId('filtered-claims-list').getByRole('button').first().click();
  await isOpen('screen-ClaimDetail')(page);
  await page.goBack();
  await isOpen('filtered-claims-list')(page);
  await page.goBack();
  await expect(page.getByTestId('filtered-claims-list')).toBeHidden();
  expect(errors).toEqual([]);
});
