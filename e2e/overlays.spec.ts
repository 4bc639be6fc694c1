import type { Locator, Page } from '@playwright/test';

import { homeTown } from '../sandbox/places.ts';

import { expect, test } from './application';
import { button, press } from './buttons';

async function minimizeChat(page: Page) {
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claim-card-heading').first().click();
  await press(page, 'Live chat with a Claims Expert');
  await page.getByPlaceholder('Enter phone number').fill('5555550123');
  await page.getByPlaceholder('Enter patient name').fill('Leo');
  await press(page, 'Start Chat');
  await press(page, 'Minimize');
  await expect(page.getByTestId('chat-restore-btn')).toBeVisible();
}

/** Unlike a click, this doesn't scroll the element away from what covers it. */
async function isCovered(locator: Locator) {
  const handle = await locator.elementHandle();
  await handle!.waitForElementState('stable');
  return handle!.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return !element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
}

test('the page stays usable beside a minimized chat after a sheet or a map has closed', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await minimizeChat(page);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByRole('link', { name: 'See All' }).click();
  await page.getByTestId('current-prescriptions').getByText('Albuterol').click();
  await press(page, 'View Prescription Notes');
  await press(page, 'Close Notes');
  await press(page, 'View Prescription Notes');
  await page.goBack();
  await expect(page.getByTestId('notes-sheet-frame')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('current-prescriptions')).toBeVisible();

  await page.goBack();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  await page.getByTestId('pharmacy-location-card').first().click();
  await expect(page.getByTestId('pharmacy-detail-content')).toBeVisible();
  expect(await isCovered(page.getByText('Open today'))).toBe(false);
  await page.goBack();
  await expect(page.getByTestId('pharmacy-detail-content')).toHaveCount(0);
  await page
    .getByTestId(/^location-map-marker-/)
    .first()
    .press('Enter');
  expect(await isCovered(button(page, 'Directions'))).toBe(false);
  await page.goBack();
  await page.getByTestId('navigate-back-btn').last().click();
  await page.getByTestId('chat-restore-btn').click();
  await expect(page.getByRole('dialog', { name: 'Live Chat' })).toBeVisible();
});

test('a minimized chat does not cover the screen that a pin leads to', async ({
  application: { page, signIn },
}) => {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(homeTown);
  await signIn(/Dolores/);
  await minimizeChat(page);
  await page.getByTestId('bottom-tab-home').click();
  await page.getByTestId('footer-link-PCP').click();
  await page.getByTestId('choose-a-new-pcp-button').click();
  await page.getByRole('combobox', { name: /Distance/ }).click();
  await page.getByRole('option', { name: '10 miles' }).click();
  await page.getByTestId('provider-search-button').click();
  await press(page, 'Continue');
  await page
    .getByTestId(/^location-map-marker-/)
    .nth(3)
    .press('Enter');
  await press(page, 'Choose this PCP');
  const submit = (await button(page, 'Submit new PCP').boundingBox())!;
  const chat = (await page.getByTestId('chat-restore-btn').boundingBox())!;
  expect(chat.y).toBeGreaterThan(submit.y + submit.height);
});

test('a minimized chat leaves only the focused button that restores it', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await minimizeChat(page);
  const restore = page.getByTestId('chat-restore-btn');
  await expect(restore).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Live Chat' })).toBeFocused();
  // The on-screen keyboard shrinks the visual viewport only.
  await page.evaluate(() => {
    Object.defineProperty(window.visualViewport, 'height', { value: 500 });
    window.visualViewport?.dispatchEvent(new Event('resize'));
  });
  await expect(page.locator('[data-height="500"]')).toBeVisible();
  await expect(page.locator('#root')).toHaveJSProperty('inert', true);
  await page.keyboard.press('Escape');
  await expect(restore).toBeFocused();
  await expect(page.getByRole('region', { name: 'Live Chat' })).toHaveCount(0);
});

test('Escape minimizes a chat, but keeps the empty message below it', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await minimizeChat(page);
  await page.getByTestId('bottom-tab-home').click();
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('messageCenter.createMessage').click();
  await expect(page.getByPlaceholder('Subject')).toBeVisible();
  await page.getByTestId('chat-restore-btn').click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('chat-restore-btn')).toBeVisible();
  await expect(page.getByPlaceholder('Subject')).toBeVisible();
});

test('dragging the title of a chat with the mouse does not leave the chat half open', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await minimizeChat(page);
  await page.getByTestId('chat-restore-btn').click();
  const title = page.getByRole('heading', { name: 'Live Chat' });
  await title.hover();
  await page.mouse.down();
  await page.mouse.move(100, 80);
  await page.mouse.move(100, 300);
  await page.mouse.up();
  await expect(page.locator('.is-dragged')).toHaveCount(0);
  await press(page, 'Minimize');
  await expect(page.getByTestId('chat-restore-btn')).toBeVisible();
});

test('a held Enter key saves, but does not close the confirmation', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-account-btn').click();
  await press(page, 'Language Preferences');
  await page.getByTestId('language-preferences-spoken-Spanish').click();
  await button(page, 'Save').focus();
  const confirmation = page.getByRole('alertdialog', { name: 'Changes Saved!' });
  await page.keyboard.down('Enter');
  await expect(confirmation).toBeVisible();
  for (let repeat = 0; repeat < 3; repeat += 1) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await expect(confirmation).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(confirmation).toHaveCount(0);
});

test('a held Space key scrolls a list', async ({ application: { page, signIn } }) => {
  await signIn(/Grace/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  const list = page.getByTestId('filtered-claims-list');
  await list.focus();
  for (let repeat = 0; repeat < 5; repeat += 1) await page.keyboard.down('Space');
  const pages = () => list.evaluate(({ scrollTop, clientHeight }) => scrollTop / clientHeight);
  await expect.poll(pages).toBeGreaterThan(2);
});

test('a failed token refresh closes an open question', async ({ application: { page, control, signIn } }) => {
  const asked = Promise.withResolvers<void>();
  control.behave({ path: '*/tiered-spending', response: 'unauthorized' });
  await page.route('**/tiered-spending', (route) => asked.promise.then(() => route.continue()));
  await signIn(/Elena/);
  control.behave({ path: '/oauth/token', response: 'unauthorized' });
  await press(page, 'View ID Card');
  await page.getByTestId('id-card-share').click();
  await page.getByRole('option', { name: 'Share ID Card' }).click();
  await expect(button(page, 'Continue')).toBeVisible();
  asked.resolve();
  await expect(page.getByTestId('token-refresh-fail-container')).toBeVisible();
  await expect(button(page, 'Continue')).toHaveCount(0);
});
