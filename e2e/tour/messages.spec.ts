import { tour, type Tour } from './tour';

const presser =
  ({ page, t }: Tour) =>
  (key: string) =>
    page.getByRole('button', { name: t(key), exact: true }).click();

tour('message list', /Elena/, async (app) => {
  const { page, t, look } = app;
  const press = presser(app);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-OUT-0').waitFor();
  await look('MessageCenterEntry');
  await page.getByRole('searchbox').click();
  await look('MessageCenterEntry', 'suggestions');
  await press('screens.messageCenter.attachments');
  await look('MessageCenterEntry', 'filtered');
  await page.getByRole('searchbox').fill('zzz');
  await page.getByText(t('screens.messageCenter.noMessages.noResultsFound')).waitFor();
  await look('MessageCenterEntry', 'no-results');
});

tour('message thread', /Elena/, async (app) => {
  const { page, t, look, control } = app;
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-OUT-0').click();
  await page.getByTestId('message-detail-0').click();
  await look('MessageDetail');
  control.behave({ path: '*/message-attachment', response: 'error' });
  await page.getByRole('button', { name: 'lab-bill.pdf' }).first().click();
  await look('AttachmentError');
  await page.getByRole('button', { name: t('controls.back') }).click();
  await page.getByTestId('message-detail-reply-btn').click();
  await page.getByRole('textbox').fill('Thank you!');
  await look('NewMessage', 'reply');
  await page.getByTestId('navigation-button-send').click();
  await look('MessageCenterEntry', 'sent');
});

tour('new message', /Jordan/, async (app) => {
  const { page, look } = app;
  const press = presser(app);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('message-center-empty').waitFor();
  await look('MessageCenterEntry', 'empty');
  await page.getByTestId('messageCenter.createMessage').click();
  await press('screens.newMessage.addAttachment');
  await look('NewMessage', 'menu');
  const choosing = page.waitForEvent('filechooser');
  await press('screens.newMessage.addFile');
  await (
    await choosing
  ).setFiles({ name: 'bill.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await page.getByText('bill.pdf').waitFor();
  await look('NewMessage');
});

tour('live chat', /Elena/, async (app) => {
  const { page, t, look } = app;
  const press = presser(app);
  await page.getByTestId('live-chat-btn').click();
  await look('LiveChat');
  await press('screens.liveChat.continueToLiveChat');
  await page.getByLabel(t('screens.liveChat.phoneNumber')).fill('5555550123');
  await page.getByLabel(t('screens.liveChat.patientName')).fill('Leo');
  await page.getByText(t('screens.liveChat.selectPlaceholder'), { exact: true }).click();
  await page.getByRole('option', { name: t('screens.liveChat.claimsOption') }).click();
  await look('PreChat');
  await press('screens.liveChat.startChat');
  const endChat = page.getByTestId('chat-conversation').contentFrame().getByRole('button').last();
  await endChat.waitFor();
  await look('LiveChat', 'conversation');
  await press('screens.liveChat.minimize');
  await look('LiveChat', 'minimized');
  await page.getByTestId('chat-restore-btn').click();
  await endChat.click();
  await look('PostChatSurvey');
});

tour('contact us', /Walter/, async (app) => {
  const { page, t, look } = app;
  await page.getByTestId('home-account-btn').click();
  await presser(app)('screens.account.contactUs');
  await page.getByTestId('contact').nth(1).waitFor();
  await look('ContactUs');
  await page.getByTestId('live-chat-link').click();
  await presser(app)('screens.liveChat.continueToLiveChat');
  await page.getByText(t('screens.liveChat.chatClosedTitle')).waitFor();
  await look('PreChat', 'closed');
});
