import { writeFile } from 'node:fs/promises';

import type { Locator } from '@playwright/test';

import { expect, test } from './application';
import { button } from './buttons';

/** Moves the mouse between down and up, as people do. Playwright's own clicks don't. */
async function press(target: Locator, right = 5, down = 0) {
  await target.hover();
  const { mouse } = target.page();
  const { x, y, width, height } = (await target.boundingBox())!;
  await mouse.move(x + width / 2, y + height / 2);
  await mouse.down();
  await mouse.move(x + width / 2 + right, y + height / 2 + down, {
    steps: Math.min(Math.abs(right) + down, 100),
  });
  await mouse.up();
}

/** By touch, which Playwright can only tap with. */
async function swipe(target: Locator, distance: number) {
  const { x, y, width, height } = (await target.boundingBox())!;
  const start = { x: x + width / 2, y: y + height / 2 };
  const browser = await target.page().context().newCDPSession(target.page());
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: (typeof start)[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [start]);
  for (const part of [0.2, 0.6, 1]) await send('touchMove', [{ ...start, x: start.x + part * distance }]);
  await send('touchEnd', []);
}

test('tabs, links, options and days react although the mouse moves during the press', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.keyboard.press('ControlOrMeta+A');
  await press(page.getByRole('tab', { name: 'Claims' }).getByText('Claims'));
  await press(page.getByRole('link', { name: 'See all' }).getByText('See all'));
  await press(button(page, 'Claims Filters'));
  await press(button(page, 'Select Date Range'));
  await press(page.getByRole('radio').last().getByText(/\w/));
  const from = button(page, /^From/);
  const firstDay = await from.innerText();
  await press(from);
  await press(page.getByRole('gridcell').first());
  await expect(from).not.toHaveText(firstDay);
});

test('a sheet’s button reacts although the mouse moves, and a long drag closes the sheet', async ({
  application: { page, signIn },
}) => {
  const note = page.getByRole('textbox', { name: 'Notes' });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByRole('link', { name: 'See All' }).click();
  await page.getByTestId('current-prescriptions').getByText('Albuterol').click();
  await press(button(page, 'View Prescription Notes'));
  await note.fill('Keep one at school.');
  await press(button(page, 'Save'), 1, 4);
  await expect(note).toHaveCount(0);
  await press(button(page, 'View Prescription Notes'));
  const title = page.getByRole('heading', { name: 'Notes' });
  await press(title, 29, 30);
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  await title.dblclick();
  await press(title, 0, 700);
  await expect(note).toHaveCount(0);
});

test('a pin on the map reacts although the mouse moves during the press', async ({
  application: { page, signIn },
}) => {
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  await press(page.getByRole('button', { name: 'Northway Drug' }).first(), 3, 4);
  await expect(page.getByTestId('pharmacy-detail-content')).toBeVisible();
});

test('a press opens an address, and a drag selects it to copy', async ({ application: { page, signIn } }) => {
  await signIn(/Elena/);
  await page.getByTestId('footer-link-PCP').click();
  const address = page.getByTestId('provider-details-card').getByText(/, QV \d/);
  const opening = page.waitForEvent('popup');
  await press(address);
  await (await opening).close();
  await press(address, -100);
  // A right click opens the browser's menu, whose "Copy" needs the selection. So does Control with a press on a Mac.
  const { width, height } = (await address.boundingBox())!;
  const position = { x: width / 2 - 50, y: height / 2 };
  await address.click({ button: 'right', position });
  await page.keyboard.down('Control');
  await address.hover({ position });
  await page.mouse.down();
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toMatch(/\w{4}/);
  expect(page.context().pages()).toHaveLength(1);
});

test('a drag selects the text of an opened message, and swipes the message by its summary', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-OUT-0').click();
  const summary = page.getByTestId('message-detail-0');
  await summary.click();
  const text = page.getByText(/^The first bill/);
  const question = page.getByRole('alertdialog', { name: 'Delete Message?' });
  await press(text, -250);
  const selected = () => page.evaluate(() => String(getSelection()));
  await expect.poll(selected).toMatch(/\w{4}/);
  // Dragging the selected text, as into another window, doesn't select anew.
  const selection = await selected();
  await press(text, -50, 10);
  expect(await selected()).toBe(selection);
  await expect(question).toHaveCount(0);
  await press(summary, -300);
  await expect(question).toBeVisible();
});

test('a drag selects the sender of a message that is always open', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await page.getByText('Your new ID card is on its way').click();
  await press(page.getByTestId('message-detail-0').getByText('Customer Service'), -150);
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toMatch(/\w{4}/);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a link in a message opens once, but not by a double click on the list, nor by closing a swiped message', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  const opened: string[] = [];
  page.context().on('page', (popup) => opened.push(popup.url()));
  await page.getByText('Your flu shot is covered').click();
  const link = page.getByRole('link', { name: 'Learn more about flu shots' });
  await expect(link).toHaveAttribute('href', 'https://www.velorin.example/flu-shots');
  // The second click of a double click, as if the link had appeared under the mouse.
  await link.hover();
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });

  const left = async () => (await link.boundingBox())!.x;
  const start = await left();
  await swipe(link, -120);
  await expect.poll(left).toBeLessThan(start - 40);
  await link.click();
  await expect.poll(left).toBe(start);
  expect(opened).toEqual([]);
  await link.click();
  await expect.poll(() => opened.length).toBe(1);
  await page.waitForTimeout(300);
  expect(opened).toHaveLength(1);
});

test('a file that is dropped on the page is not opened', async ({ application: { page, url }, context }) => {
  let opened = 0;
  context.on('page', () => (opened += 1));
  await page.goto(url);
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  const file = test.info().outputPath('bill.pdf');
  await writeFile(file, '%PDF');
  const browser = await context.newCDPSession(page);
  const data = { items: [], files: [file], dragOperationsMask: 1 };
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await browser.send('Input.dispatchDragEvent', { type, x: 200, y: 200, data });
  await page.waitForTimeout(500);
  expect(opened).toBe(0);
});
