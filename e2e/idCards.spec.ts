import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test } from './application';

const openCards = (page: Page) => page.getByRole('button', { name: 'View ID Card' }).first().click();

async function pickMember(page: Page, name: RegExp) {
  await page.getByTestId('member-picker').getByRole('combobox').click();
  await page.getByRole('option', { name }).click();
  await expect(page.getByTestId('member-picker')).toContainText(name);
}

/** Whether the picture shows the card's face at its top, and has room for another one below. */
const startsWith = (page: Page, picture: string, face: string) =>
  page.evaluate(
    async (sources) => {
      const images = sources.map((src) => Object.assign(new Image(), { src }));
      await Promise.all(images.map((image) => image.decode()));
      const { width, height } = images[1];
      const [top, expected] = images.map((image) => {
        const canvas = Object.assign(document.createElement('canvas'), { width, height });
        canvas.getContext('2d')!.drawImage(image, 0, 0);
        return canvas.toDataURL();
      });
      return top === expected && images[0].height === 2 * height;
    },
    [picture, face],
  );

test("a parent sees a child's dental card and saves it", async ({ application: { page, signIn } }) => {
  await signIn(/Elena/);
  await openCards(page);
  const dentalFront = page.getByTestId('id-card-image-dental-front');
  const ownCard = await dentalFront.locator('img').getAttribute('src');
  await pickMember(page, /THEO/);
  await page.getByRole('tab', { name: 'Dental' }).click();
  await page.setViewportSize({ width: 600, height: 844 });
  await expect(dentalFront).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'About: ID Number' }).click();
  // The last scroll event can arrive after the terms have hidden the carousel.
  await expect(dentalFront).toBeHidden();
  await page.getByTestId('screen-IdCards').getByTestId('left-align-carousel').dispatchEvent('scroll');
  await page.waitForTimeout(300);
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByTestId('done-button').click();
  await expect(dentalFront).toBeInViewport({ ratio: 1 });
  const childCard = await dentalFront.locator('img').getAttribute('src');
  expect(childCard).not.toBe(ownCard);

  const share = async () => {
    await page.getByTestId('id-card-share').click();
    await expect(page.getByRole('option')).toHaveText(['Share ID Card', 'Cancel']);
    await page.getByRole('option', { name: 'Share ID Card' }).click();
    await page.getByRole('button', { name: 'Continue' }).click();
  };
  const saving = page.waitForEvent('download');
  await share();
  const file = await saving;
  expect(file.suggestedFilename()).toBe('ID Card.png');
  const picture = `data:image/png;base64,${await readFile(await file.path(), 'base64')}`;
  expect(await startsWith(page, picture, childCard!)).toBe(true);

  // Browsers that protect members from tracking return noise for a canvas.
  await page.evaluate(() => {
    const noise = () => crypto.getRandomValues(new Uint8ClampedArray(256));
    CanvasRenderingContext2D.prototype.getImageData = () => new ImageData(noise(), 8);
  });
  const names: string[] = [];
  page.on('download', (face) => names.push(face.suggestedFilename()));
  await share();
  await expect.poll(() => names).toEqual(['ID Card-1.png', 'ID Card-2.png']);
});

test('a card turns over by mouse and by keyboard', async ({ application: { page, signIn } }) => {
  await signIn(/Jordan/);
  await openCards(page);
  await page.getByTestId('id-card-image-medical-front').click();
  await expect(page.getByTestId('id-card-image-medical-back')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Back of Card Details')).toBeVisible();
  // The browser drops a key press that arrives during the scroll animation.
  await expect(async () => {
    await page.getByTestId('screen-IdCards').getByTestId('left-align-carousel').press('ArrowLeft');
    await expect(page.getByText('Front of Card Details')).toBeVisible({ timeout: 1000 });
  }).toPass();
});

for (const gesture of ['click', 'dblclick'] as const) {
  test(`a ${gesture} orders one card for the son, not for his namesake`, async ({ application }) => {
    const { page, control, signIn } = application;
    await signIn(/Victor/);
    await openCards(page);
    await pickMember(page, /2003/);
    await page.getByTestId('request-id-card-btn').click();
    await expect(page.getByTestId('order-id-info')).toContainText('1742 Juniper Street');
    await page.getByTestId('order-id-card-btn')[gesture]();
    await page.getByRole('alertdialog', { name: 'Request Submitted' }).getByRole('button').click();
    expect(control.recorded('idCardOrders')).toMatchObject([
      { members: [{ mid: 400218712, cards: [{ cardType: 'Medical' }, { cardType: 'Dental' }] }] },
    ]);

    await page.getByTestId('request-id-card-btn').click();
    await expect(page.getByTestId('order-id-card-btn')).toBeDisabled();
    await page.getByRole('button', { name: 'Back' }).click();
    await pickMember(page, /1971/);
    await page.getByTestId('request-id-card-btn').click();
    await expect(page.getByTestId('order-id-card-btn')).toBeEnabled();
  });
}

test('help with an order opens the chat form on that topic', async ({ application: { page, signIn } }) => {
  await signIn(/Jordan/);
  await openCards(page);
  await page.getByTestId('request-id-card-btn').click();
  await page.getByTestId('order-id-live-chat').click();
  await expect(page.getByTestId('screen-PreChat')).toContainText('Request ID Card');
});

test('a failed order keeps the keyboard focus on the screen', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Jordan/);
  await openCards(page);
  await page.getByTestId('request-id-card-btn').click();
  control.behave({ path: '*/id-card-order', response: 'error', times: 1 });
  await page.getByTestId('order-id-card-btn').press('Enter');
  // The order's record is loaded again behind the alert, which replaces the button.
  await page.getByRole('alertdialog').getByRole('button').press('Enter');
  await expect(page.getByRole('heading', { name: 'Request Member ID Card' })).toBeFocused();
  await expect(page.getByTestId('order-id-card-btn')).toBeEnabled();
});

test('the share menu keeps its width when the window gets narrower', async ({
  application: { page, signIn },
}) => {
  await page.setViewportSize({ width: 700, height: 800 });
  await signIn(/Elena/);
  await openCards(page);
  await page.getByTestId('id-card-share').click();
  const width = async () => (await page.getByRole('listbox').boundingBox())!.width;
  const before = await width();
  await page.setViewportSize({ width: 500, height: 800 });
  await expect(page.getByRole('option', { name: 'Share ID Card' })).toBeInViewport({ ratio: 1 });
  expect(await width()).toBe(before);
});
