import { readFile } from 'node:fs/promises';

import type { Locator, Page } from '@playwright/test';

import { expect, test } from './application';
import { button, press } from './buttons';
import { setTextSize } from './textSize';

const openPharmacy = (page: Page) => page.getByTestId('bottom-tab-pharmacy').click();
const reminder = (page: Page, drug: string) =>
  page.getByTestId('pharmacy-reminder').filter({ hasText: drug });
const cabinetNames = (page: Page) =>
  page.getByTestId('current-prescriptions').getByTestId('pharmacy-rx-card-name');

async function openReminders(page: Page) {
  await openPharmacy(page);
  await page.getByTestId('pharmacy-reminders-card').click();
}

async function openCabinet(page: Page) {
  await openPharmacy(page);
  await page.getByRole('link', { name: 'See All' }).click();
}

const middleOf = async (row: Locator) => {
  await row.hover();
  const { x, y, width, height } = (await row.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

async function dragWithMouse(row: Locator, distance: number) {
  const { mouse } = row.page();
  const { x, y } = await middleOf(row);
  await mouse.down();
  await mouse.move(x + distance, y, { steps: 5 });
  await mouse.up();
}

test.describe('reminders', () => {
  test('a snooze made with the mouse is still there after a new sign-in', async ({ application }) => {
    const { page, signIn, signOut } = application;
    await signIn(/Elena/);
    await openReminders(page);
    const row = reminder(page, 'Corvastat');
    await dragWithMouse(row, 120);
    await row.getByRole('button', { name: 'Snooze', exact: true }).click();
    await button(page, 'Remind me in 3 days').click();
    await expect(page.getByText('Reminder snoozed for 3 days')).toBeVisible();

    await signOut();
    await signIn(/Elena/);
    await openReminders(page);
    await expect(row).toContainText('Snoozed until');
    await page.getByRole('switch', { name: 'Show Snoozed Reminders' }).click();
    await expect(row).toHaveCount(0);
  });

  test('the keyboard scrolls a question in large text', async ({ application: { page, signIn } }) => {
    await setTextSize(page, 200);
    await signIn(/Elena/);
    await openReminders(page);
    await reminder(page, 'Sumatriptan').getByRole('button').first().focus();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    const question = page.getByRole('alertdialog').getByText('You will still');
    await expect(question).toBeInViewport();
    await expect(question).not.toBeInViewport({ ratio: 0.99 });
    await page.keyboard.press('Tab');
    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('End');
    await expect(question).toBeInViewport({ ratio: 0.99 });
  });

  test('the keyboard reveals the actions and deletes one', async ({ application: { page, signIn } }) => {
    await signIn(/Elena/);
    await openReminders(page);
    const row = reminder(page, 'Sumatriptan');
    const content = row.getByRole('button', { name: /Sumatriptan/ });
    const shift = async () => Math.round((await content.boundingBox())!.x - (await row.boundingBox())!.x);
    await content.focus();
    await page.keyboard.press('Tab');
    await expect.poll(shift).toBe(88);
    await page.keyboard.press('Tab');
    await expect.poll(shift).toBe(-88);
    await page.keyboard.press('Enter');
    await page.getByTestId('dismiss-dialog').getByRole('button', { name: 'Delete' }).press('Enter');
    await expect(row).toHaveCount(0);
  });

  test.describe('on a touch screen', () => {
    test.use({ hasTouch: true });

    test('a swipe reveals an action, and a tap closes the row', async ({ application: { page, signIn } }) => {
      await signIn(/Elena/);
      await openReminders(page);
      const row = reminder(page, 'Sumatriptan');
      const content = row.getByRole('button', { name: /Sumatriptan/ });
      const shift = async () => Math.round((await content.boundingBox())!.x - (await row.boundingBox())!.x);
      const { x, y } = await middleOf(row);
      const protocol = await page.context().newCDPSession(page);
      await protocol.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
      for (const travel of [30, 60, 90, 120]) {
        await protocol.send('Input.dispatchTouchEvent', {
          type: 'touchMove',
          touchPoints: [{ x: x - travel, y }],
        });
      }
      await protocol.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
      await expect.poll(shift).toBe(-88);
      await content.tap();
      await expect.poll(shift).toBe(0);
      await expect(page.getByTestId('screen-PharmacyRxDetails')).toHaveCount(0);
    });
  });
});

test('a member writes, changes and deletes a note, and keeps her text when saving fails', async ({
  application,
}) => {
  const { page, signIn, control } = application;
  const field = page.getByRole('textbox', { name: 'Notes' });
  const save = async (text: string) => {
    await field.fill(text);
    await press(page, 'Save');
  };
  const expectAfterReload = async (text: string) => {
    await expect(field).toBeHidden();
    await button(page, 'Refresh').click();
    await button(page, 'View Prescription Notes').click();
    await expect(field).toHaveValue(text);
  };
  await signIn(/Elena/);
  await openCabinet(page);
  await cabinetNames(page).getByText('Albuterol').click();
  await button(page, 'View Prescription Notes').click();
  await save('Keep one at school.');
  await expectAfterReload('Keep one at school.');

  control.behave({ path: '*/notes', response: 'error', times: 1 });
  await save('Keep one at camp.');
  await expect(page.getByText(/There was a technical issue/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(field).toHaveValue('Keep one at camp.');
  await button(page, 'Close Notes').click();
  await button(page, 'Cancel').click();
  await button(page, 'Save').click();
  await expectAfterReload('Keep one at camp.');

  await save('');
  await expectAfterReload('');
});

test('a member narrows the cabinet to her husband’s prescriptions, A to Z', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await openCabinet(page);
  await button(page, 'Medicine Cabinet Filters').click();
  await page.getByRole('radio', { name: 'A-Z' }).click();
  await button(page, 'Select Member').click();
  await page.getByRole('checkbox', { name: /Marcus/ }).click();
  await page.getByTestId('apply-button').click();
  await page.getByTestId('filter-apply-btn').click();
  await expect(cabinetNames(page)).toHaveText(['Immunara', 'Lisinopril']);
  await expect(page.getByText('Displaying 2 of 9 prescriptions')).toBeVisible();
  await button(page, 'Clear filters').click();
  await expect(cabinetNames(page).first()).toHaveText('Corvastat');
});

test('a member saves a decision letter from the claims tab', async ({ application: { page, signIn } }) => {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('clinical-reviews').click();
  await button(page, /Levantra/).click();
  const saving = page.waitForEvent('download');
  await page.getByRole('link', { name: 'Decision Letter.pdf' }).click();
  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^clinical-review-.*\.pdf$/);
  expect(await readFile(await file.path(), 'latin1')).toContain('Levantra');
});

test('a cabinet that fails says so and recovers', async ({ application: { page, signIn, control } }) => {
  control.behave({ path: '*/medicationCabinetMedications', response: 'error' });
  await signIn(/Elena/);
  await openPharmacy(page);
  const error = page.getByTestId('pharmacy-prescription-error-card');
  await expect(error).toBeVisible();
  await expect(page.getByText('You have no prescriptions at this time.')).toHaveCount(0);
  control.behaveNormally();
  await error.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('link', { name: 'See All' }).click();
  await expect(cabinetNames(page).first()).toHaveText('Corvastat');
});
