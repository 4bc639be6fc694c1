import { writeFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test, type Application } from './application';
import { heapSnapshot, storedIn } from './pageMemory';
import { visitEveryArea } from './visitEveryArea';

// Code that V8 has optimized can embed the objects it has seen, which the app has no way to release.
test.use({
  launchOptions: ({ launchOptions }, provide) =>
    provide({
      ...launchOptions,
      args: [...(launchOptions.args ?? []), '--js-flags=--no-turbofan --no-maglev'],
    }),
});

const name = /elena|whitaker|1980-01-19/i;

/** Collects every token issued to the page, including the SSO token inside the ID token. */
const collectTokens = (page: Page) => {
  const tokens: string[] = [];
  page.on('response', async (response) => {
    if (!response.url().endsWith('/oauth/token') || !response.ok()) return;
    const { access_token, refresh_token, id_token } = await response.json();
    const claims = JSON.parse(Buffer.from(id_token.split('.')[1], 'base64url').toString());
    tokens.push(access_token, refresh_token, id_token, claims.quillonSsoTokenClaim);
  });
  return tokens;
};

const tokensIn = (text: string, tokens: string[]) => tokens.filter((token) => text.includes(token));

/** Flag request URLs contain the base64url-encoded user context. */
const decodeContext = (url: string) =>
  url.replace(/(?<=\/)eyJ[\w-]+$/, (context) => Buffer.from(context, 'base64url').toString());

const openClaim = async ({ page }: Application) => {
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByTestId('filtered-claims-list').getByRole('button').first().click();
  await expect(page.getByRole('heading', { name: 'Claim Details' })).toBeVisible();
};

test('no name or token leaks to the console or third-party services, even when requests fail', async ({
  application,
}) => {
  const { page, control, signIn, signOut } = application;
  const tokens = collectTokens(page);
  const output: string[] = [];
  page.on('console', (message) => output.push(message.text()));
  page.on('request', (request) => {
    const isMemberApi = /\/(api|oauth)\//.test(request.url());
    if (!isMemberApi) output.push(decodeContext(request.url()) + request.postData());
  });

  /** Checks the latest matching entry that each service has received. */
  const expectLatest = async (expected: [service: string, entry: RegExp, content: RegExp][]) => {
    for (const [service, entry, content] of expected) {
      const entries = () => control.recorded(service).map((record) => JSON.stringify(record));
      await expect.poll(() => entries().findLast((text) => entry.test(text))).toMatch(content);
    }
  };

  await signIn(/Elena/);
  await expectLatest([
    ['monitoring', /identifyUser|endSession/, /"userId":"400218637"/],
    ['feedback', /isLoggedIn/, /"isLoggedIn":true/],
    ['flagContexts', /kind/, /"user":{"key":"400218637"/],
  ]);
  await openClaim(application);
  control.expireAccessTokens();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect.poll(() => tokens.length).toBeGreaterThan(4);
  control.behave({ path: '/api/plans/*', response: 'error' });
  control.behave({ path: '/oauth/revoke', response: 'drop' });
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('plan-selection-error')).toBeVisible();
  await page.getByTestId('navigate-back-btn').click();
  await signOut();

  await expectLatest([
    ['analytics', /"eVar2":"Logout"/, /"eVar19":"400218637"/],
    ['monitoring', /identifyUser|endSession/, /endSession/],
    ['feedback', /isLoggedIn/, /"isLoggedIn":false/],
    ['flagContexts', /kind/, /^{"kind":"device"/],
  ]);
  expect(output.join()).toContain('Page Error');
  expect(output.join()).not.toMatch(name);
  expect(tokensIn(output.join(), tokens)).toEqual([]);
});

test('no member data remains after the next member signs in, even with late responses', async ({
  application,
}) => {
  test.slow();
  const { page, control, signIn, signOut } = application;
  const tokens = collectTokens(page);
  await signIn(/Elena/);
  await visitEveryArea(page);
  const elenaTokens = [...tokens];
  control.behave({ path: '/api/plans/*', delay: 1500 });
  const late = page.waitForResponse(/\/api\/plans\//);
  await signOut();
  await signIn(/Jordan/);
  await late;

  const stored = JSON.stringify(await page.context().cookies()) + (await storedIn(page));
  expect(stored).not.toMatch(name);
  expect(tokensIn(stored, tokens)).toEqual([]);

  await expect(async () => {
    const memory = await heapSnapshot(page);
    expect(memory).toContain('JORDAN');
    const personal = ['ELENA', 'WHITAKER', 'elena.whitaker', '8210450011'];
    expect(personal.filter((text) => memory.includes(text))).toEqual([]);
    expect(tokensIn(memory, elenaTokens)).toEqual([]);
  }).toPass();
});

test('a sign-out releases what a chat, the mouse wheel and the last click have held', async ({
  application: { page, signIn, signOut },
}) => {
  test.slow();
  await page.setViewportSize({ width: 1440, height: 900 });
  await signIn(/Elena/);
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('claim-card-heading').first().click();
  await page.getByTestId('live-chat-btn').click();
  await page.getByPlaceholder('Enter phone number').fill('5555550123');
  await page.getByPlaceholder('Enter patient name').fill('Leo');
  await page.getByRole('button', { name: 'Start Chat' }).click();
  const conversation = page.getByTestId('chat-conversation');
  // Waits for the sheet to stop moving, which can't be seen from inside the frame.
  await conversation.hover({ trial: true });
  await conversation.contentFrame().getByRole('button', { name: 'End chat' }).click();
  await page.getByText('We Appreciate You!').waitFor();
  await page.getByTestId('chat-cancel-btn').click();
  await page.getByTestId('navigate-back-btn').click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByTestId('filtered-claims-list').waitFor();
  await page.mouse.move(60, 400);
  await page.mouse.wheel(0, 300);
  await signOut();

  const devTools = await page.context().newCDPSession(page);
  await expect(async () => {
    const memory = await heapSnapshot(page);
    expect(['WHITAKER', '555-555-0123'].filter((text) => memory.includes(text))).toEqual([]);
    const { detachedNodes } = await devTools.send('DOM.getDetachedDomNodes');
    expect(detachedNodes.length).toBe(0);
  }).toPass();
});

test('no data of a plan remains after a switch to another plan', async ({ application }) => {
  test.slow();
  const { page, signIn } = application;
  await signIn(/Elena/);
  await visitEveryArea(page);
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('home-plan-line')).toHaveText(/^PDENT/);
  // React keeps the previous props of a mounted screen, so remount the dashboard.
  await page.getByTestId('bottom-tab-coverage').click();
  await page.getByTestId('bottom-tab-home').click();

  const ofFirstPlan = ['Corvastat', 'Payroll Deduction', 'Daniel Reyes', '8210450011/claims/'];
  await expect(async () => {
    const memory = await heapSnapshot(page);
    expect(memory).toContain('WHITAKER');
    const retained = ofFirstPlan.filter((text) => memory.includes(text));
    // Open it in DevTools to see the retainers.
    if (retained.length > 0) await writeFile(test.info().outputPath('page.heapsnapshot'), memory);
    expect(retained).toEqual([]);
  }).toPass();
});

test('a downloaded document can no longer be fetched after sign-out', async ({ application }) => {
  const { page, control, signIn, signOut } = application;
  const path = '*/documents/eob';
  control.behave({ path, headers: { 'Cache-Control': 'max-age=600' } });
  const link = page.getByRole('link', { name: 'Full Claim Detail (EOB)' });
  await signIn(/Elena/);
  await openClaim(application);
  const saving = page.waitForEvent('download');
  await link.click();
  const url = (await saving).url();
  const canFetch = () =>
    page.evaluate(
      (blob) =>
        fetch(blob).then(
          ({ ok }) => ok,
          () => false,
        ),
      url,
    );
  expect(await canFetch()).toBe(true);
  await signOut();
  expect(await canFetch()).toBe(false);

  // The next member's document may have the same URL.
  control.behave({ path, response: 'error' });
  await signIn(/Elena/);
  await openClaim(application);
  await link.click();
  await expect(page.getByTestId('claim-eob-error-screen')).toBeVisible();
});
