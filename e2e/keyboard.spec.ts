import type { Locator, Page } from '@playwright/test';

import { expect, test } from './application';

test.use({ viewport: { width: 1440, height: 900 }, hasTouch: false });

const hasFocus = (target: Locator) => target.evaluate((element) => element === document.activeElement);

/** Tabs until the target has focus, then presses a key. */
async function reach(page: Page, target: Locator, key = 'Enter') {
  await expect(target).toBeEnabled();
  for (let presses = 0; presses < 80 && !(await hasFocus(target)); presses += 1)
    await page.keyboard.press('Tab');
  await expect(target).toBeFocused();
  await page.keyboard.press(key);
}

test('a member filters claims and saves an EOB by keyboard alone', async ({ application: { page, url } }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.goto(url);
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  const opening = page.waitForEvent('popup');
  await reach(page, page.getByTestId('login-nembra-btn'));
  const popup = await opening;
  await popup.getByRole('button', { name: /Elena/ }).waitFor();
  await popup.keyboard.press('Tab');
  await popup.keyboard.down('Enter');

  await reach(page, page.getByRole('tab', { name: 'Home' }), 'ArrowRight');
  await expect(page.getByRole('tab', { name: 'Claims', selected: false })).toBeFocused();
  await page.keyboard.press('Enter');
  await reach(page, page.getByRole('link', { name: 'See all' }));
  await reach(page, button('Claims Filters'));
  await reach(page, button('Select Date Range'));
  await reach(page, page.getByRole('radio').first(), 'ArrowDown');
  await expect(page.getByRole('radio').nth(1)).toBeChecked();
  await reach(page, button('Apply'));
  await expect(page.getByRole('radio')).toHaveCount(0);
  await reach(page, button('Apply'));
  await expect(page.getByText(/^Displaying \d+ of 40 claims$/)).toBeVisible();

  await reach(page, page.getByTestId('filtered-claims-list').getByRole('button').first());
  await reach(page, button('Claim Terms'));
  await expect(page.getByTestId('screen-ClaimTerms')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('screen-ClaimTerms')).toHaveCount(0);

  const saving = page.waitForEvent('download');
  await reach(page, page.getByRole('link', { name: 'Full Claim Detail (EOB)' }));
  expect((await saving).suggestedFilename()).toMatch(/^claim-eob-\d+\.pdf$/);
});

test('tabbing to a hidden search result raises the sheet', async ({ application: { page, signIn } }) => {
  await signIn(/Priya/);
  await page.getByTestId('bottom-tab-find-rx').click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  const results = page.getByTestId('pharmacy-location-card').getByRole('button');
  await reach(page, results.nth(4), 'Tab');
  await expect(results.nth(5)).toBeFocused();
  await expect(results.nth(5)).toBeInViewport({ ratio: 1 });

  const covered = page.getByTestId('navigate-back-btn');
  await covered.focus();
  await expect(covered).not.toBeFocused();
  await page.getByTestId('location-map-list-sheet-back-button').click();
  await covered.focus();
  await expect(covered).toBeFocused();
  await expect(covered).toBeInViewport({ ratio: 1 });
});

test('tabbing past the search of the mailbox keeps the messages', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  const search = page.getByRole('searchbox');
  const suggestions = page.getByText('Suggested Searches');
  await reach(page, search, 'Tab');
  await expect(search).not.toBeFocused();
  await expect(suggestions).toHaveCount(0);
  await search.press('ArrowDown');
  await expect(suggestions).toBeVisible();
});

test('the focus returns to the message after its deletion was canceled', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await reach(page, page.getByRole('button', { name: 'Trash', exact: true }).first());
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('message-OUT-0')).toBeFocused();
});

test('the focus returns to a message without buttons after it was marked as unread', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await page.getByText('Your new ID card is on its way').click();
  const message = page.getByTestId('message-detail-0');
  await expect(message).toBeVisible();
  await reach(page, page.getByRole('button', { name: 'Mark as Unread' }));
  await expect(message).toBeFocused();
  await expect(message).toHaveAccessibleName(/^Unread/);
  // The row would clip a ring around the message.
  await expect(message).toHaveCSS('outline-offset', '-2px');
});

test('the focus goes to the title when the card of a removed favorite pharmacy has gone', async ({
  application: { page, signIn },
}) => {
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('drug-and-pharmacy-search-box').click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Change height' }).press('Enter');
  await reach(page, page.getByRole('button', { name: /^Favorite Pharmacy/ }));
  await reach(page, page.getByRole('button', { name: 'Favorite Pharmacy', exact: true, pressed: true }));
  await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Favorite Pharmacy', pressed: false })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Pharmacy Search' }).last()).toBeFocused();
});

test('Escape asks before it discards a reply, and the focus returns to "Send" after a failure', async ({
  application,
}) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-OUT-0').click();
  await page.getByTestId('message-detail-reply-btn').click();
  await page.getByRole('textbox').fill('Thank you!');
  const send = page.getByTestId('navigation-button-send');
  await send.press('Escape');
  await expect(page.locator('dialog[open]')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(send).toBeFocused();

  control.behave({ path: '*', method: 'POST', response: 'error' });
  await send.press('Enter');
  await page.getByRole('button', { name: 'OK', exact: true }).press('Enter');
  await expect(send).toBeFocused();
});

test('Enter on a link opens its dialog without pressing the button in it', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-account-btn').click();
  await page.getByRole('button', { name: 'Change Password' }).click();
  await page.getByLabel('* New Password').fill('Guess');
  await page.getByRole('link', { name: 'View Full Requirements' }).press('Enter');
  await expect(page.getByRole('dialog').getByRole('button')).toBeFocused();
});

test('the focus stays near a button that gets disabled or goes away', async ({ application }) => {
  const { page, control, signIn } = application;
  // Safari 16 lacks it.
  await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'checkVisibility'));
  control.behave({ path: '*/tiered-spending', response: 'error', times: 1 });
  await signIn(/Elena/);
  const next = page.getByTestId('home-claims-section').getByRole('button', { name: 'Next page' });
  await next.press('Enter');
  await next.press('Enter');
  await expect(next).toHaveAttribute('aria-disabled', 'true');
  await expect(next).toBeFocused();

  const spending = page.getByTestId('home-spending-section');
  await reach(page, spending.getByRole('button', { name: 'Try Again' }));
  await expect(page.getByTestId('progress-ring')).toHaveCount(2);
  await expect(page.getByTestId('home-prior-auth-section').locator(':focus')).toHaveCount(1);
});

test.describe('with a mouse in a wide window', () => {
  test('the app is a centered column, and the wheel scrolls it from beside it', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    expect(await page.getByTestId('screen-Dashboard').boundingBox()).toMatchObject({ x: 360, width: 720 });
    await page.getByTestId('footer-link-EAP').waitFor();
    await page.mouse.move(100, 30);
    await page.mouse.wheel(0, 400);
    const scrollTop = () =>
      page
        .getByTestId('base-screen-scrollview')
        .last()
        .evaluate((element) => element.scrollTop);
    await expect.poll(scrollTop).toBeGreaterThan(100);
  });

  test('a wheel that keeps turning also scrolls a screen that opens meanwhile', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    await page.setViewportSize({ width: 1440, height: 300 });
    await page.evaluate(() => {
      const turn = () =>
        document.dispatchEvent(new WheelEvent('wheel', { clientX: 100, clientY: 200, deltaY: 30 }));
      setInterval(turn, 10);
    });
    await page.getByTestId('home-account-btn').press('Enter');
    const screen = page.getByTestId('screen-AccountSettings').getByTestId('base-screen-scrollview');
    await expect.poll(() => screen.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(100);
  });

  test('the wheel does not scroll the screen behind a dialog', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Elena/);
    await page.getByTestId('home-account-btn').click();
    await page.getByRole('button', { name: 'Change Password' }).click();
    await page.getByLabel('* New Password').fill('Guess');
    await page.getByText('View Full Requirements').click();
    await page.setViewportSize({ width: 1440, height: 300 });
    const scrollTops = (selector: string) =>
      page.locator(selector).evaluateAll((elements) => elements.map(({ scrollTop }) => scrollTop));
    await page.mouse.move(100, 10);
    await page.mouse.wheel(0, 200);
    await expect.poll(async () => Math.max(...(await scrollTops('dialog *')))).toBeGreaterThan(50);
    expect(Math.max(...(await scrollTops('[role="main"] *:has(dialog)')))).toBe(0);
  });

  test('quick clicks on "Back" lose only the second one', async ({ application: { page, signIn } }) => {
    await signIn(/Elena/);
    await page.getByRole('tab', { name: 'Claims' }).click();
    await page.getByRole('link', { name: 'See all' }).click();
    await page.getByTestId('filtered-claims-list').getByRole('button').first().click();
    await page.getByTestId('screen-ClaimDetail').waitFor();
    const { x, y } = (await page.getByTestId('navigate-back-btn').last().boundingBox())!;
    await page.mouse.click(x + 10, y + 10, { clickCount: 3, delay: 50 });
    await expect(page.getByTestId('screen-ClaimDetail')).toHaveCount(0);
    await expect(page.getByTestId('filtered-claims-list')).toHaveCount(0);
  });

  test('a double click on a dialog does not press what lies beneath', async ({ application }) => {
    const { page, signIn } = application;
    await signIn(/Priya/);
    await page.getByTestId('bottom-tab-find-rx').click();
    await page.setViewportSize({ width: 1440, height: 540 });
    await page.getByTestId('drug-search-input').fill('tab');
    await page.getByTestId('drug-search-result').first().click();
    const cancel = page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' });
    const [above, beneath] = [await cancel.boundingBox(), await page.getByText('Losartan').boundingBox()];
    expect(Math.abs(above!.y - beneath!.y)).toBeLessThan(30);
    await cancel.dblclick();
    await expect(cancel).toHaveCount(0);
    await expect(page.getByTestId('screen-PharmacyRxDetails')).toHaveCount(0);
  });
});
