import type { Page } from '@playwright/test';

import { expect, test, type Application } from './application';

/** A trace keeps what the page has shown in the page's own memory. */
test.use({ trace: 'off' });

const name = /elena|whitaker|1980-01-19/i;

/** Every token that the sign-in service gives to the page, the one inside the ID token included. */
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

/** The flag service is asked with an address that holds whom it is asked for. */
const readable = (address: string) =>
  address.replace(/(?<=\/)eyJ[\w-]+$/, (context) => Buffer.from(context, 'base64url').toString());

const openClaim = async ({ page }: Application) => {
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByTestId('filtered-claims-list').getByRole('button').first().click();
  await expect(page.getByRole('heading', { name: 'Claim Details' })).toBeVisible();
};

test('the services around the application learn neither name nor tokens, also when requests fail', async ({
  application,
}) => {
  const { page, control, signIn, signOut } = application;
  const tokens = collectTokens(page);
  const told: string[] = [];
  page.on('console', (message) => told.push(message.text()));
  page.on('request', (request) => {
    const isForMember = /\/(api|oauth)\//.test(request.url());
    if (!isForMember) told.push(readable(request.url()) + request.postData());
  });

  await signIn(/Elena/);
  await openClaim(application);
  control.expireAccessTokens();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect.poll(() => tokens.length).toBeGreaterThan(4);
  control.behave({ path: '/api/plans/*', answer: 'error' });
  control.behave({ path: '/oauth/revoke', answer: 'drop' });
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('plan-selection-error')).toBeVisible();
  await page.getByTestId('navigate-back-btn').click();
  await signOut();

  await expect.poll(() => told.join()).toContain('Logout');
  expect(told.join()).toContain('Page Error');
  expect(told.join()).not.toMatch(name);
  expect(tokensIn(told.join(), tokens)).toEqual([]);
});

/** What a page can leave with the browser. */
const storedIn = (page: Page) =>
  page.evaluate(async () =>
    JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      await indexedDB.databases(),
      await caches.keys(),
      history.state,
      location.href,
    ]),
  );

/** Every text that the page still holds on to: store, caches, closures, screens. */
const memoryOf = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  const parts: string[] = [];
  devTools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => parts.push(chunk));
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  await devTools.detach();
  return parts.join('');
};

test('nothing of a member is left under the next one, also when answers come late', async ({
  application,
}) => {
  const { page, control, signIn, signOut } = application;
  const tokens = collectTokens(page);
  await signIn(/Elena/);
  await openClaim(application);
  const ofElena = [...tokens];
  control.behave({ path: '/api/plans/*', delay: 1500 });
  const late = page.waitForResponse(/\/api\/plans\//);
  await signOut();
  await signIn(/Jordan/);
  await late;

  const stored = JSON.stringify(await page.context().cookies()) + (await storedIn(page));
  expect(stored).not.toMatch(name);
  expect(tokensIn(stored, tokens)).toEqual([]);

  await expect(async () => {
    const memory = await memoryOf(page);
    expect(memory).toContain('JORDAN');
    expect(['ELENA', 'WHITAKER', '8210450011'].filter((text) => memory.includes(text))).toEqual([]);
    expect(tokensIn(memory, ofElena)).toEqual([]);
  }).toPass();
});
