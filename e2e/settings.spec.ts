import type { Page } from '@playwright/test';

import { initialPassword } from '../sandbox/settings/passwords.ts';

import { expect, test } from './application';
import { press } from './buttons';
import { heapSnapshot, storedIn } from './pageMemory';

/** Tracing keeps DOM snapshots in the page's heap, which would fail the memory check. */
test.use({ trace: 'off' });

const openSetting = async (page: Page, name: string) => {
  await page.getByTestId('home-account-btn').click();
  await press(page, name);
};

const respond = (page: Page, title: string, name = 'OK') =>
  page.getByRole('alertdialog', { name: title }).getByRole('button', { name }).click();

test('changes the mobile number with a wrong, then the right password', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await openSetting(page, 'Contact Information');
  await page.getByTestId('contact-mobile-phone').click();
  await page.getByLabel('* Mobile Phone').fill('+1 (773) 555-0100');
  await page.getByLabel('* Password').fill('Wrong#Guess9');
  await press(page, 'Save');
  await expect(page.getByText('Incorrect password, please try again')).toBeVisible();

  await page.getByLabel('* Password').fill(initialPassword);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alertdialog', { name: 'Changes Saved!' })).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('contact-mobile-phone-text')).toHaveText('773-555-0100');
  await expect(page.getByTestId('contact-mobile-phone-text')).toBeVisible();
});

test('saves the mobile number on the second try if the access token has expired', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await openSetting(page, 'Contact Information');
  await page.getByTestId('contact-mobile-phone').click();
  await page.getByLabel('* Mobile Phone').fill('7735550100');
  await page.getByLabel('* Password').fill(initialPassword);
  control.expireAccessTokens();
  await press(page, 'Save');
  await respond(page, 'Preferences Not Saved');
  await press(page, 'Save');
  await respond(page, 'Changes Saved!');
  await expect(page.getByTestId('contact-mobile-phone-text')).toHaveText('773-555-0100');
});

test('sends no password to a host that may not have the tokens', async ({ application }) => {
  const { page, signIn } = application;
  const foreignUrl = 'http://127.0.0.1:9/self-service-token';
  const received: string[] = [];
  await page.route(foreignUrl, (route) => {
    received.push(route.request().method());
    return route.abort();
  });
  await page.route('**/api/home', async (route) => {
    const response = await route.fetch();
    const home = await response.json();
    home._links['self-service-token'].href = foreignUrl;
    await route.fulfill({ response, json: home });
  });
  await signIn(/Elena/);
  await openSetting(page, 'Change Password');
  await page.getByLabel('* Current Password').fill(initialPassword);
  await page.getByLabel('* New Password').fill('Harbor#Kite82');
  await press(page, 'Save');
  await respond(page, 'Preferences Not Saved');
  expect(received).toEqual([]);
});

test('changes the password and leaves no trace of either one', async ({ application }) => {
  const { page, signIn } = application;
  const newPassword = 'Harbor#Kite82';
  const output: string[] = [];
  page.on('console', (message) => output.push(message.text()));
  page.on('request', (request) => {
    if (!/\/(api|oauth)\//.test(request.url())) output.push(request.url() + request.postData());
  });

  await signIn(/Elena/);
  await openSetting(page, 'Change Password');
  const current = page.getByLabel('* Current Password');
  const next = page.getByLabel('* New Password');
  await expect(current).toHaveAttribute('autocomplete', 'current-password');
  await expect(next).toHaveAttribute('autocomplete', 'new-password');
  // Key by key, because `fill` would leave the text in the page as an argument of Playwright's script.
  await current.pressSequentially(initialPassword);
  await next.pressSequentially(`${newPassword}Mon`);
  await press(page, 'Save');
  await expect(page.getByText(/commonly used terms/)).toBeVisible();
  await next.selectText();
  await next.pressSequentially(newPassword);
  await press(page, 'Save');
  await respond(page, 'Password Changed!');
  await page.getByTestId('account-settings-logout').click();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();

  const passwordsIn = (text: string) =>
    [initialPassword, newPassword].filter((secret) => text.includes(secret));
  await expect.poll(() => output.join()).toContain('Logout');
  expect(output.join()).toContain('Preference Update');
  expect(passwordsIn(output.join() + (await storedIn(page)))).toEqual([]);
  await signIn(/Jordan/);
  await expect(async () => expect(passwordsIn(await heapSnapshot(page))).toEqual([])).toPass();
});

test('shows the password requirements at the first click in a low window', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await openSetting(page, 'Change Password');
  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByLabel('* New Password').click();
  // With a delay, because the click may move what is under the pointer.
  await page.getByText('View Full Requirements').click({ delay: 100 });
  await expect(page.getByText('Password must have')).toBeVisible();
});

test('goes paperless from the pop-up', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Hannah/);
  await expect(page.getByText('hannah.beckett@mail.example')).toBeVisible();
  await page.getByTestId('go-paperless-button').click();
  await expect(page.getByText('Your account is now paperless.')).toBeVisible();
  await press(page, 'Go To Preferences');
  await press(page, 'Plan Notifications');
  await expect(page.getByRole('checkbox', { name: 'Email Notification', checked: true })).toHaveCount(3);
  await expect(page.getByRole('checkbox', { name: 'Text Message', checked: true })).toHaveCount(1);
});

test('a failed save keeps what was entered', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await openSetting(page, 'Contact Information');
  await page.getByTestId('contact-email').click();
  await page.getByLabel('* Email Address').fill('elena@work.example');
  await page.getByLabel('* Password').fill(initialPassword);
  control.behave({ path: '*/personal-contact-info-update', method: 'POST', response: 'error', times: 1 });
  await press(page, 'Save');
  await respond(page, 'Preferences Not Saved');
  await expect(page.getByLabel('* Email Address')).toHaveValue('elena@work.example');

  await press(page, 'Save');
  await respond(page, 'Changes Saved!');
  await expect(page.getByText("Verify your email and you're all set!")).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('contact-email-text')).toHaveText('elena@work.example');
  await expect(page.getByTestId('contact-email-text')).toBeVisible();
});

test("the browser's back button, the title bar's and another tab ask before they drop a change", async ({
  application,
}) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await openSetting(page, 'Language Preferences');
  const spanishCalls = page.getByTestId('language-preferences-spoken-Spanish');
  await spanishCalls.click();
  control.behave({ path: '*/preferred-contact-info', method: 'POST', response: 'error', times: 1 });
  await page.goBack();
  await respond(page, 'Unsaved Changes', 'Save');
  await respond(page, 'Preferences Not Saved');
  await expect(spanishCalls).toBeChecked();

  await page.goBack();
  await respond(page, 'Unsaved Changes', 'Save');
  await respond(page, 'Changes Saved!');

  await press(page, 'Language Preferences');
  await expect(spanishCalls).toBeChecked();
  await page.getByTestId('language-preferences-spoken-English').click();
  await page.getByTestId('back-chevron').click();
  await respond(page, 'Unsaved Changes', 'Discard');
  await expect(page.getByTestId('screen-AccountSettings')).toBeVisible();

  await press(page, 'Language Preferences');
  await page.getByTestId('language-preferences-spoken-English').click();
  await page.getByTestId('bottom-tab-claims').dblclick();
  await respond(page, 'Unsaved Changes', 'Discard');
  await expect(page.getByTestId('screen-Claims')).toBeVisible();
});
