import type { Locator, Page } from '@playwright/test';

import { homeTown } from '../sandbox/places.ts';
import { initialPassword } from '../sandbox/settings/passwords.ts';

import { expect, test, type Application } from './application';
import { button, press } from './buttons';

test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: homeTown.latitude, longitude: homeTown.longitude },
});

/** A screen that sends something, and what it tells the member afterwards. */
interface Submission {
  member: RegExp;
  /** Opens the screen and fills it in. */
  prepare: (page: Page) => Promise<void>;
  submit: (page: Page) => Promise<void>;
  path: string;
  /** Otherwise the response counts by its status alone, so the tests replace its body with plain text. */
  readsResponse?: true;
  success: (page: Page) => Locator;
  failure: (page: Page) => Locator;
}

const openSetting = async (page: Page, name: string) => {
  await page.getByTestId('home-account-btn').click();
  await press(page, name);
};
const enterEmail = async (page: Page) => {
  await openSetting(page, 'Contact Information');
  await page.getByTestId('contact-email').click();
  await page.getByLabel('* Email Address').fill('elena@work.example');
  await page.getByLabel('* Password').fill(initialPassword);
};
const save = (page: Page) => press(page, 'Save');
const text = (content: string | RegExp) => (page: Page) => page.getByText(content);
const alert = (name: string) => (page: Page) => page.getByRole('alertdialog', { name });
const settings = { submit: save, success: alert('Changes Saved!'), failure: alert('Preferences Not Saved') };

const submissions: Record<string, Submission> = {
  'a new primary care provider': {
    member: /Dolores/,
    async prepare(page) {
      await page.getByTestId('footer-link-PCP').click();
      await page.getByTestId('choose-a-new-pcp-button').click();
      await page.getByPlaceholder('My Current Location').waitFor();
      await page.getByRole('combobox', { name: /Distance/ }).click();
      await page.getByRole('option', { name: '10 miles' }).click();
      await page.getByTestId('provider-search-button').click();
      await press(page, 'Continue');
      await page.getByTestId('provider-location-card').filter({ hasNotText: 'Virtual' }).first().click();
      await page.getByTestId('provider-detail-choose-provider-button').click();
    },
    submit: (page) => press(page, 'Submit new PCP'),
    path: '*/pcp/update',
    readsResponse: true,
    success: text('Your PCP has been updated!'),
    failure: text(/having trouble updating your Primary Care Provider/),
  },
  'a message': {
    member: /Elena/,
    async prepare(page) {
      await page.getByTestId('home-messages-btn').click();
      await page.getByTestId('messageCenter.createMessage').click();
      await page.getByText('Select', { exact: true }).click();
      await page.getByText('Billing and Payments').click();
      await page.getByPlaceholder('Subject').fill('A bill');
      await page.getByPlaceholder('Type your message here').fill('Do I owe this?');
    },
    submit: (page) => page.getByTestId('navigation-button-send').click(),
    path: '*/customerServiceCreateMessage',
    success: text('Message Sent'),
    failure: text(/we had trouble sending your message/),
  },
  'an ID card order': {
    member: /Jordan/,
    async prepare(page) {
      await button(page, 'View ID Card').first().click();
      await page.getByTestId('request-id-card-btn').click();
    },
    submit: (page) => page.getByTestId('order-id-card-btn').click(),
    path: '*/id-card-order',
    success: alert('Request Submitted'),
    failure: alert('Something went wrong'),
  },
  'a prescription note': {
    member: /Elena/,
    async prepare(page) {
      await page.getByTestId('bottom-tab-pharmacy').click();
      await page.getByRole('link', { name: 'See All' }).click();
      await page.getByTestId('current-prescriptions').getByText('Albuterol').click();
      await press(page, 'View Prescription Notes');
      await page.getByRole('textbox', { name: 'Notes' }).fill('Keep one at school.');
    },
    submit: save,
    path: '*/notes',
    // The sheet closes.
    success: (page) => page.locator('body:not(:has([data-testid="notes-sheet-frame"]))'),
    failure: text(/There was a technical issue/),
  },
  'the spoken language': {
    ...settings,
    member: /Elena/,
    async prepare(page) {
      await openSetting(page, 'Language Preferences');
      await page.getByTestId('language-preferences-spoken-Spanish').click();
    },
    path: '*/preferred-contact-info',
  },
  'another verification email': {
    member: /Elena/,
    async prepare(page) {
      await enterEmail(page);
      await save(page);
      await alert('Changes Saved!')(page).getByRole('button').click();
    },
    submit: (page) => press(page, /Resend link/),
    path: '*/resend*',
    success: alert('Email Resent'),
    failure: alert('Looks like we are having trouble resending the email.'),
  },
  'an email address': {
    ...settings,
    member: /Elena/,
    prepare: enterEmail,
    path: '*/personal-contact-info-update',
  },
  'a phone number': {
    ...settings,
    member: /Elena/,
    async prepare(page) {
      await openSetting(page, 'Contact Information');
      await page.getByTestId('contact-primary-phone').click();
      await page.getByRole('textbox').fill('7735550100');
    },
    path: '*/preferred-contact-info',
  },
  'a choice of notifications': {
    ...settings,
    member: /Elena/,
    async prepare(page) {
      await openSetting(page, 'Plan Notifications');
      await page.getByRole('checkbox').first().click();
    },
    path: '*/preferred-contact-info',
  },
  'the consent to sales calls': {
    ...settings,
    member: /Walter/,
    async prepare(page) {
      await openSetting(page, 'Marketing & Sales Calls Opt-In');
      await page.getByRole('switch').click();
    },
    path: '*/preferred-contact-info',
  },
  'a password': {
    ...settings,
    member: /Elena/,
    async prepare(page) {
      await openSetting(page, 'Change Password');
      await page.getByLabel('* Current Password').fill(initialPassword);
      await page.getByLabel('* New Password').fill('Harbor#Kite82');
    },
    path: '*/change-password',
    success: alert('Password Changed!'),
  },
};

async function submitAndGoBack(
  { page, signIn, control }: Application,
  { member, prepare, submit, path }: Submission,
  response?: 'error' | 'plainText',
) {
  await signIn(member);
  await prepare(page);
  control.behave({ path, delay: 1500, response, times: 1 });
  const accepted: string[] = [];
  page.on('response', (received) => {
    const isSubmission = received.request().method() !== 'GET' && received.request().method() !== 'OPTIONS';
    const pattern = new RegExp(`${path.replaceAll('*', '.*')}(\\?|$)`);
    if (isSubmission && pattern.test(received.url()) && received.ok()) accepted.push(received.url());
  });
  await submit(page);
  await page.evaluate(() => history.back());
  await page.evaluate(() => history.back());
  return accepted;
}

for (const [name, submission] of Object.entries(submissions)) {
  test(`going back while ${name} is sent: reports the success`, async ({ application }) => {
    const response = submission.readsResponse ? undefined : 'plainText';
    const accepted = await submitAndGoBack(application, submission, response);
    await expect(submission.success(application.page)).toBeVisible();
    await expect(submission.failure(application.page)).toHaveCount(0);
    expect(accepted).toHaveLength(1);
  });

  test(`going back while ${name} is sent: reports the failure`, async ({ application }) => {
    const accepted = await submitAndGoBack(application, submission, 'error');
    await expect(submission.failure(application.page)).toBeVisible();
    await expect(submission.success(application.page)).toHaveCount(0);
    expect(accepted).toHaveLength(0);
  });
}

for (const name of ['a message', 'a prescription note', 'a phone number']) {
  test(`the browser asks before a reload discards ${name}, until it has been sent`, async ({
    application,
  }) => {
    const { page, signIn } = application;
    const { member, prepare, submit, success } = submissions[name];
    const questions: string[] = [];
    page.on('dialog', (dialog) => {
      questions.push(dialog.type());
      void dialog.dismiss();
    });
    await signIn(member);
    await prepare(page);
    await page.evaluate(() => location.reload());
    await expect.poll(() => questions).toEqual(['beforeunload']);

    await submit(page);
    await expect(success(page)).toBeVisible();
    await page.reload();
    await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
    expect(questions).toHaveLength(1);
  });
}
