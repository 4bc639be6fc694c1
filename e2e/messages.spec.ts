import { readFile } from 'node:fs/promises';

import type { Locator, Page } from '@playwright/test';

import { type Application, expect, test } from './application';
import { button, press } from './buttons';
import { clippedTexts } from './clippedTexts';
import { setTextSize } from './textSize';

const bill = {
  name: 'factura de María.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4\r\n--ñ\n'),
};
const photo = {
  name: 'IMG_2026122540127_20261220.png',
  mimeType: 'image/png',
  buffer: Buffer.from(Array.from({ length: 4096 }, (_, index) => (index + 137) % 256)),
};

async function openInbox({ page, signIn }: Application, member = /Elena/) {
  await signIn(member);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-OUT-0').waitFor();
}

async function attach(page: Page, source: string, file: typeof bill) {
  await button(page, 'Add attachment').click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, source).click();
  await (await choosing).setFiles(file);
  await expect(button(page, file.name)).toBeVisible();
}

async function write(page: Page) {
  await page.getByTestId('messageCenter.createMessage').click();
  await page.getByText('Select', { exact: true }).click();
  await page.getByText('Billing and Payments').click();
  await page.getByPlaceholder('Subject').fill('Una factura');
  await page.getByPlaceholder('Type your message here').fill('¿Debo <b>$40</b>?');
  await attach(page, 'Add a File', bill);
}

async function swipe(row: Locator, distance: number) {
  const { x, y, width } = (await row.boundingBox())!;
  const { mouse } = row.page();
  const start = distance > 0 ? x + 20 : x + width - 20;
  await mouse.move(start, y + 30);
  await mouse.down();
  await mouse.move(start + distance, y + 30, { steps: 8 });
  await mouse.up();
}

test('an attached file can be removed if the text is large', async ({ application }) => {
  const { page } = application;
  await setTextSize(page, 200);
  await openInbox(application);
  await write(page);
  const remove = button(page, `Remove ${bill.name}`);
  await expect(remove).toBeInViewport({ ratio: 1 });
  await remove.click();
  await expect(button(page, bill.name)).toBeHidden();
});

test('a message with two files appears under Sent, gets a reply and gives back the same bytes', async ({
  application,
}) => {
  const { page } = application;
  await openInbox(application);
  await write(page);
  const link = `https://lakeside-billing.example/${'statement-'.repeat(9)}`.replaceAll('-', '');
  await page.getByPlaceholder('Type your message here').fill(`¿Debo <b>$40</b>? ${link}`);
  await attach(page, 'Add a Photo', photo);
  await page.getByTestId('navigation-button-send').click();
  await expect(page.getByText('Message Sent')).toBeVisible();
  await expect(page.getByTestId('message-OUT-0')).toContainText('Re: Una factura');

  await page.getByRole('tab', { name: 'Sent' }).click();
  await page.getByTestId('message-IN-0').click();
  await expect(page.getByTestId('message-detail-screen')).toContainText('¿Debo <b>$40</b>?');
  const clipped = await clippedTexts(page);
  expect(clipped.filter((text) => text.includes(link) || text.includes(photo.name))).toEqual([]);
  for (const { name, buffer } of [bill, photo]) {
    const downloading = page.waitForEvent('download');
    await button(page, name).first().click();
    expect(await readFile(await (await downloading).path())).toEqual(buffer);
  }
});

for (const [lost, path] of [
  ['send', '*/customerService*'],
  ['token refresh', '/oauth/token'],
]) {
  test(`a lost ${lost} keeps the text and the files, which can be sent again`, async ({ application }) => {
    const { page, control } = application;
    await openInbox(application);
    await write(page);
    control.behave({ path, response: 'drop' });
    control.expireAccessTokens();
    await page.getByTestId('navigation-button-send').click();
    await expect(page.getByText('we had trouble sending your message')).toBeVisible();
    await button(page, 'OK').click();
    await expect(page.getByPlaceholder('Type your message here')).toHaveValue('¿Debo <b>$40</b>?');
    await expect(button(page, bill.name)).toBeVisible();

    control.behaveNormally();
    await page.getByTestId('navigation-button-send').click();
    await page.getByRole('tab', { name: 'Sent' }).click();
    await expect(page.getByTestId('message-IN-0')).toHaveAccessibleName(/Una factura, Attachments/);
    expect(control.recorded('sentMessages')).toHaveLength(1);
  });
}

test('a failed delete brings the message back and never says that it was deleted', async ({
  application,
}) => {
  const { page, control } = application;
  await openInbox(application);
  const row = page.getByRole('button', { name: /A letter about your recent claim/ });
  const deleted = page.getByText('Message Deleted');
  control.behave({ path: '*/customerServiceMessageUpdate', response: 'error', delay: 1500, times: 1 });
  await swipe(row, -300);
  await button(page, 'Delete').click();
  await expect(page.getByText('Deleting message...')).toBeVisible();
  await expect(page.getByText('A letter about your recent claim')).toHaveCount(0);
  expect(await deleted.count()).toBe(0);
  await expect(page.getByText('we had trouble deleting your message')).toBeVisible();
  expect(await deleted.count()).toBe(0);
  await button(page, 'OK').click();

  await swipe(row, -300);
  await button(page, 'Delete').click();
  await expect(deleted).toBeVisible();
  await expect(row).toHaveCount(0);
});

test('the keyboard reaches the search suggestions and the row actions', async ({ application }) => {
  const { page, control } = application;
  await openInbox(application);
  await page.getByRole('searchbox').press('ArrowDown');
  await button(page, 'Unread').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId(/^message-OUT-/)).toHaveCount(2);
  await page.getByTestId('message-OUT-0').focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId(/^message-OUT-/)).toHaveCount(1);
  await expect.poll(() => control.recorded('messageUpdates')).toMatchObject([{ isViewed: 'Y' }]);
});

test('search mode lasts while its buttons are pressed', async ({ application }) => {
  const { page } = application;
  await openInbox(application);
  // Safari focuses no buttons.
  await page.evaluate(() => Object.defineProperty(FocusEvent.prototype, 'relatedTarget', { value: null }));
  await page.getByRole('searchbox').click();
  await page.keyboard.type('claim');
  await button(page, 'Clear search').click();
  await page.keyboard.type('zzz');
  await expect(page.getByText('No results found')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByTestId('message-OUT-0')).toBeVisible();
});

test('a search result opens with one click, and hostile HTML in it stays text', async ({ application }) => {
  const { page } = application;
  const requested: string[] = [];
  page.on('request', (request) => requested.push(request.url()));
  await openInbox(application, /Victor/);
  await page.getByRole('searchbox').pressSequentially('other insurance');
  await page.getByTestId('message-OUT-0').click();
  const thread = page.getByTestId('message-detail-screen');
  await thread.getByText('Please tell us whether another plan covers you.').click();
  await thread.getByText('Open the form').click();
  await expect(thread.getByRole('link')).toHaveCount(0);
  await expect(page).not.toHaveTitle('compromised');
  expect(requested.filter((url) => url.includes('tracker'))).toEqual([]);
});

async function fillInChatForm(page: Page) {
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claim-card-heading').first().click();
  await button(page, 'Live chat with a Claims Expert').click();
  await page.getByPlaceholder('Enter phone number').fill('(555) 555-0123');
  await expect(page.getByPlaceholder('Enter phone number')).toHaveValue('555-555-0123');
  await page.getByPlaceholder('Enter patient name').fill('Leo');
}

async function openConversation(page: Page) {
  await button(page, 'Start Chat').click();
  const conversation = page.getByTestId('chat-conversation').contentFrame();
  await expect(conversation.getByText('your question is about "Claims"')).toBeVisible();
  return conversation;
}

async function startChat(page: Page) {
  await fillInChatForm(page);
  return openConversation(page);
}

/** Ends the chat as the agent does, who says goodbye after the third message. */
async function endByAgent({ page, url }: Application) {
  for (const text of ['Hello', 'Yes', 'No']) {
    await page.request.post(`${url}/chat/sessions/chat%2B1/lines`, { data: { text } });
  }
  await expect(page.getByTestId('chat-restore-btn')).toHaveCount(0);
}

const survey = (page: Page) => page.getByText('We Appreciate You!');

for (const cancel of ['Cancel', 'the browser’s back button']) {
  test(`${cancel} stops a chat that is starting, and keeps the form`, async ({ application }) => {
    const { page, signIn, control } = application;
    await signIn(/Elena/);
    await fillInChatForm(page);
    await page.getByPlaceholder('Type your message here').fill('My claim was denied.');
    control.behave({ path: '/chat/sessions', delay: 6000, times: 1 });
    await button(page, 'Start Chat').click();
    await expect(button(page, 'Start Chat')).toHaveCount(0);
    page.once('dialog', (question) => void question.dismiss());
    await page.evaluate(() => location.reload());
    await (cancel === 'Cancel' ? button(page, cancel).click() : page.goBack());
    await expect(page.getByPlaceholder('Enter patient name')).toHaveValue('Leo');

    const conversation = await openConversation(page);
    expect(control.recorded('chatEnds')).toHaveLength(0);
    await expect.poll(() => control.recorded('chatEnds')).toHaveLength(1);
    await conversation.getByRole('textbox').fill('Hello');
    await conversation.getByRole('textbox').press('Enter');
    await expect(conversation.getByText('I have your account open')).toBeVisible();
  });
}

test('a minimized chat opens over a map, with what was typed, and its end leaves the map as it was', async ({
  application,
}) => {
  const { page, signIn, control } = application;
  await signIn(/Elena/);
  const conversation = await startChat(page);
  control.behave({ path: '/chat/sessions/*/lines', response: 'error', delay: 1000, times: 1 });
  await conversation.getByRole('textbox').fill('Half');
  await conversation.getByRole('textbox').press('Enter');
  await conversation.getByRole('textbox').fill('a sentence');
  await expect(conversation.getByRole('textbox')).toHaveValue('Half a sentence');
  await press(page, 'Minimize');
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByText('Search', { exact: true }).click();
  await page.getByTestId('segmented-control-item--pharmacy').click();
  await page.getByTestId('location-search-input').fill('55120');
  await page.keyboard.press('Enter');
  const pharmacy = page.getByTestId('pharmacy-location-card').first();
  await pharmacy.waitFor();
  await page.getByTestId('chat-restore-btn').click();
  await expect(conversation.getByRole('textbox')).toHaveValue('Half a sentence');
  await page.goBack();
  await expect(page.getByTestId('chat-restore-btn')).toBeVisible();

  await endByAgent(application);
  await expect(survey(page)).toBeVisible();
  await page.goBack();
  await pharmacy.click();
  await expect(page.getByTestId('pharmacy-detail-content')).toBeVisible();
});

test('the survey of a chat waits until a note has been saved', async ({ application }) => {
  const { page, signIn, control } = application;
  await signIn(/Elena/);
  await startChat(page);
  await press(page, 'Minimize');
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByRole('link', { name: 'See All' }).click();
  await page.getByTestId('current-prescriptions').getByText('Albuterol').click();
  await button(page, 'View Prescription Notes').click();
  await page.getByRole('textbox', { name: 'Notes' }).fill('Keep one at school.');
  await endByAgent(application);
  control.behave({ path: '*/notes', delay: 1500, response: 'error', times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('Saving…')).toBeVisible();
  await expect(page.getByText('Saving…')).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Notes' })).toHaveValue('Keep one at school.');
  expect(await survey(page).count()).toBe(0);

  await page.getByRole('alertdialog').getByRole('button').last().click();
  await button(page, 'Save').click();
  await expect(survey(page)).toBeVisible();
});

test('a message sent after a chat has ended is still confirmed below its survey', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await startChat(page);
  await press(page, 'Minimize');
  await page.getByTestId('bottom-tab-home').click();
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('messageCenter.createMessage').click();
  await page.getByText('Select', { exact: true }).click();
  await page.getByText('Billing and Payments').click();
  await page.getByPlaceholder('Subject').fill('A bill');
  await page.getByPlaceholder('Type your message here').fill('Is it right?');
  await endByAgent(application);
  await page.getByTestId('navigation-button-send').click();
  await expect(survey(page)).toBeVisible();
  // Longer than the confirmation shows.
  await page.waitForTimeout(6000);
  await page.getByTestId('chat-cancel-btn').click();
  await expect(page.getByText('Message Sent')).toBeVisible();
  await expect(page.getByText('Message Sent')).toHaveCount(0);
});

test('a chat from a claim leads to one survey and back to the claim', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  const conversation = await startChat(page);
  for (const text of ['Is this bill right?', 'It is for the lab.', 'No, thank you.']) {
    await conversation.getByRole('textbox').fill(text);
    await conversation.getByRole('textbox').press('Enter');
    if (!text.startsWith('No')) await expect(conversation.getByText(text)).toBeVisible();
  }
  const opening = page.context().waitForEvent('page');
  await button(page, 'Start Survey').click();
  await expect((await opening).getByRole('heading', { name: 'Chat survey' })).toBeVisible();
  await expect(page.getByTestId('screen-ClaimDetail')).toBeVisible();
  await expect(button(page, 'Live chat with a Claims Expert')).toBeFocused();
});

test('an idle member stays signed in during a chat, but not after it', async ({ application }) => {
  const { page, signIn } = application;
  await page.clock.install();
  await signIn(/Elena/);
  const conversation = await startChat(page);
  await page.clock.fastForward('08:30');
  await page.clock.fastForward('08:30');
  await conversation.getByRole('button', { name: 'End chat' }).click();
  await expect(page.getByText('We Appreciate You!')).toBeVisible();
  await page.clock.fastForward('08:30');
  await expect(page.getByText('Your session has ended')).toBeVisible();
});

test('a failed token refresh ends a running chat', async ({ application }) => {
  const { page, signIn, control } = application;
  await signIn(/Elena/);
  await startChat(page);
  await press(page, 'Minimize');
  await expect(page.getByTestId('chat-restore-btn')).toBeVisible();
  control.behave({ path: '*/token', response: 'error' });
  control.expireAccessTokens();
  await page.getByTestId('bottom-tab-coverage').click();
  await expect(page.getByTestId('token-refresh-fail-container')).toBeVisible();
  await expect(page.getByTestId('chat-restore-btn')).toHaveCount(0);
  await expect.poll(() => control.recorded('chatEnds')).toHaveLength(1);
});

test('signing out from the menu ends a running chat', async ({ application }) => {
  const { page, signIn, control } = application;
  await signIn(/Elena/);
  await startChat(page);
  await press(page, 'Minimize');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('home-account-btn').click();
  await page.getByTestId('account-settings-logout').press('Enter');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
  await expect(page.getByTestId('chat-restore-btn')).toHaveCount(0);
  await expect.poll(() => control.recorded('chatEnds')).toHaveLength(1);
});
