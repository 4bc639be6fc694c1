import { Screens } from '../src/core/analytics/analyticsScreens';

import { expect, test } from './application';

const tabsOf = {
  'Rosa Delgado': ['Home', 'Claims', 'Coverage', 'Find Care', 'Pharmacy'],
  'Jordan Avery': ['Home', 'Claims', 'Coverage', 'Find Care'],
  'Priya Raman': ['Home', 'Claims', 'Coverage', 'Find Rx', 'Pharmacy'],
  'Samuel Okafor': ['Home', 'Claims', 'Coverage', 'Find Care', 'Pharmacy'],
};

for (const [member, tabs] of Object.entries(tabsOf)) {
  test(`${member} sees the tabs for their benefits and signs out`, async ({ application }) => {
    const { page, signIn, signOut } = application;
    await signIn(new RegExp(member));
    await expect(page.getByRole('tab')).toHaveText(tabs);
    for (const tab of tabs) await page.getByRole('navigation').getByRole('tab', { name: tab }).click();
    await signOut();
  });
}

test('a member switches plans and stays on the current one if a switch fails', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('home-plan-line')).toContainText('PDENT');

  await page.getByTestId('home-plan-line').click();
  await page
    .getByRole('radio', { name: /Broken|PPO\+/ })
    .last()
    .click();
  await expect(page.getByTestId('plan-selection-error')).toBeVisible();
  await page.getByTestId('navigate-back-btn').click();
  await expect(page.getByTestId('home-plan-line')).toContainText('PDENT');
});

test('a past plan offers no retry where it has nothing to request', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /^PDENT/ }).click();
  await expect(page.getByTestId('home-plan-line')).toContainText('PDENT');

  const expectNoRetry = async (route: string) => {
    const opened = page.getByTestId(`screen-${route}`);
    await expect(opened.getByTestId('error-screen-heading')).toBeVisible();
    await expect(opened.getByRole('button', { name: /^(Try Again|Refresh)$/ })).toHaveCount(0);
  };
  await page.getByRole('tab', { name: 'Find Care' }).click();
  await expectNoRetry('FindCareDashboard');
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('button', { name: /^Prior Authorizations & Referrals/ }).click();
  await expectNoRetry('PriorAuthReferrals');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('home-messages-btn').click();
  await expectNoRetry('MessageCenterEntry');
  await page.getByTestId('navigate-back-btn').click();
  await page.getByTestId('home-account-btn').click();
  await page.getByRole('button', { name: 'Contact Information' }).click();
  await expectNoRetry('ContactInformationSettings');
});

test('an idle session times out after eight minutes and shows the session-ended message', async ({
  application,
}) => {
  const { page, signIn } = application;
  await page.clock.install();
  // Signing in can take minutes, too.
  page.once('popup', () => page.clock.fastForward('07:30'));
  await signIn(/Jordan/);
  await page.clock.fastForward('07:30');
  await page.keyboard.press('Tab');
  await page.clock.fastForward('07:30');
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.clock.fastForward('07:30');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.clock.fastForward('07:30');
  // A screen reader that reads on only scrolls.
  await page.locator('#root').dispatchEvent('scroll');
  await page.clock.fastForward('07:30');
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.clock.fastForward('00:31');
  await expect(page.getByText('Your session has ended')).toBeVisible();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
});

test('an idle session is left before the server has ended it, and a running change reports nothing', async ({
  application,
}) => {
  const { page, control, signIn } = application;
  await page.clock.install();
  await signIn(/Elena/);
  await page.getByTestId('home-account-btn').click();
  await page.getByRole('button', { name: 'Language Preferences' }).click();
  await page.getByTestId('language-preferences-spoken-Spanish').click();
  control.behave({ path: '*/preferred-contact-info', delay: 2000 });
  control.behave({ path: '/oauth/revoke', delay: 5000 });
  let isRevoked = false;
  page.on('response', (response) => (isRevoked ||= response.url().endsWith('/revoke')));
  await page.getByRole('button', { name: 'Save' }).click();
  await page.clock.fastForward('08:01');
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeHidden();
  expect(isRevoked).toBe(false);

  await expect(page.getByText('Your session has ended')).toBeVisible();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('writing a long message keeps the session open, also by dictation', async ({ application }) => {
  const { page, signIn } = application;
  await page.clock.install();
  await signIn(/Elena/);
  await page.getByTestId('home-messages-btn').click();
  await page.getByTestId('messageCenter.createMessage').click();
  const message = page.getByPlaceholder('Type your message here');
  await message.click();
  await page.clock.fastForward('07:30');
  await page.keyboard.press('a');
  await page.clock.fastForward('07:30');
  await page.keyboard.insertText(' dictated text');
  await page.clock.fastForward('07:30');
  // A session that has ended takes a moment to leave the screen.
  await message.click();
  await page.clock.fastForward('07:30');
  await expect(message).toHaveValue('a dictated text');
  await page.clock.fastForward('00:31');
  await expect(page.getByText('Your session has ended')).toBeVisible();
});

test('a session timeout with a form open logs no errors', async ({ application }) => {
  const { page, signIn } = application;
  const failures: string[] = [];
  page.on('console', (message) => message.type() === 'error' && failures.push(message.text()));
  await page.clock.install();
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByRole('button', { name: 'Claims Filters' }).click();
  await page.getByRole('button', { name: 'Select Date Range' }).click();
  await page.getByRole('radio', { name: 'Custom date range' }).click();
  await expect(page.getByRole('grid')).toBeVisible();
  await page.clock.fastForward('08:01');
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  expect(failures).toEqual([]);
});

test('a rejected token refresh ends the session once', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Pharmacy' }).waitFor();
  await page.getByTestId('progress-ring').first().waitFor();
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).waitFor();
  control.behave({ path: '/oauth/token', response: 'unauthorized' });
  control.expireAccessTokens();
  // The claims and spending accounts requests both get a 401 at the same time.
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByTestId('token-refresh-fail-container')).toBeVisible();
  await page.getByRole('button', { name: 'Return to Login' }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('a cancelled sign-in shows no error, and a failed one shows an error every time', async ({
  application,
}) => {
  const { page, control, url } = application;
  await page.goto(url);
  const button = page.getByTestId('login-nembra-btn');
  const chooseInPopup = async (name: RegExp) => {
    const opening = page.waitForEvent('popup');
    await button.click();
    const popup = await opening;
    const closing = popup.waitForEvent('close');
    await popup.getByText(name).first().click();
    await closing;
    await expect(button).toBeEnabled();
  };
  await chooseInPopup(/Cancel/);
  await expect(page.getByRole('alert')).toBeHidden();

  control.behave({ path: '/api/home', response: 'error' });
  for (let failures = 0; failures < 2; failures += 1) {
    await chooseInPopup(/Jordan/);
    await expect(page.getByText('Something went wrong. Try again or come back later.')).toBeVisible();
    await page.getByRole('button', { name: /close|dismiss/i }).click();
  }
});

const isolation = { 'Cross-Origin-Opener-Policy': 'same-origin' };

for (const [host, path] of [
  ['the sign-in service', '/oauth/*'],
  ['the application’s host', '/'],
]) {
  test(`a member signs in when ${host} isolates its pages from other windows`, async ({ application }) => {
    const { page, control, url } = application;
    control.behave({ path, headers: isolation });
    await page.goto(url);
    const button = page.getByTestId('login-nembra-btn');
    const press = async () => {
      const opening = page.waitForEvent('popup');
      await button.click();
      const popup = await opening;
      await popup.getByRole('heading', { name: 'Sign in' }).waitFor();
      return popup;
    };

    // The first popup is closed. The second stays open behind a third, and is then used.
    await (await press()).close();
    const first = await press();
    await press();
    await first.getByRole('button', { name: /Jordan/ }).click();
    await expect(page.getByTestId('home-account-btn')).toBeAttached();
  });
}

test('two tabs sign in at the same time, each its own member', async ({ application, context }) => {
  const { page, control, url } = application;
  control.behave({ path: '/oauth/*', headers: isolation });
  const tabs = [page, await context.newPage()];
  const popups = [];
  for (const tab of tabs) {
    await tab.goto(url);
    const opening = tab.waitForEvent('popup');
    await tab.getByTestId('login-nembra-btn').click();
    popups.push(await opening);
  }
  await popups[1].getByRole('button', { name: /Rosa/ }).click();
  await expect(tabs[1].getByRole('heading', { name: /Rosa/i })).toBeVisible();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  await popups[0].getByRole('button', { name: /Jordan/ }).click();
  await expect(page.getByRole('heading', { name: /Jordan/i })).toBeVisible();
});

test('a member who signs in from a bookmark of the sign-in page finds the way to the application', async ({
  application: { page, url },
}) => {
  await page.goto(url);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  const popup = await opening;
  await popup.waitForURL(/authorize/);
  await page.goto(popup.url());
  await page.getByRole('button', { name: /Elena/ }).click();
  await page.getByRole('link', { name: 'log in from the app' }).click();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
});

test('a member is told when the browser blocks the sign-in window', async ({ application }) => {
  const { page, signIn, url } = application;
  await page.goto(url);
  await page.evaluate(() => {
    const original = window.open;
    window.open = () => {
      window.open = original;
      return null;
    };
  });
  await page.getByTestId('login-nembra-btn').click();
  await expect(page.getByText('Your browser blocked the login window')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await signIn(/Jordan/);
});

for (const [locale, language, button] of [
  ['es-MX', 'es', 'Iniciar sesión / Crear cuenta'],
  ['fr-FR', 'en', 'Log In / Create Account'],
]) {
  test.describe(`in a browser set to ${locale}`, () => {
    test.use({ locale });
    test('declares the language of its texts', async ({ application: { page, url } }) => {
      await page.goto(url);
      await expect(page.getByText(button)).toBeVisible();
      await expect(page.locator('html')).toHaveAttribute('lang', language);
    });
  });
}

test('requests the base resources once at start-up', async ({ application: { page, url } }) => {
  let requests = 0;
  page.on('request', (request) => {
    if (request.url().includes('/api/baseResources/')) requests += 1;
  });
  await page.goto(url, { waitUntil: 'networkidle' });
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
  expect(requests).toBe(1);
});

test('offers a retry when the server is unreachable', async ({ application }) => {
  const { page, control, url } = application;
  control.behave({ path: '/api/baseResources/*', response: 'drop' });
  await page.goto(url);
  await expect(page.getByRole('alert')).toContainText("We can't access the app right now");
  // The screen may have sent the failed request once more by itself.
  const refresh = page.getByRole('button', { name: /refresh/i });
  await expect(refresh).not.toHaveAttribute('aria-busy', 'true');
  control.behaveNormally();
  await refresh.click();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
});

test('a forced update links to the app store', async ({ application }) => {
  const { page, control, url } = application;
  control.behave({ path: '/api/baseResources/*', response: 'updateRequired' });
  await page.goto(url);
  const alert = page.getByRole('alertdialog', { name: 'Update Needed' });
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  const opening = page.waitForEvent('popup');
  await alert.getByRole('button', { name: 'Update' }).click();
  expect((await opening).url()).toContain('/store');
});

test('concurrent requests with an expired token trigger a single refresh', async ({ application }) => {
  const { page, control, signIn } = application;
  const requests: string[] = [];
  page.on('request', (request) => requests.push(new URL(request.url()).pathname));
  // Holds the dashboard's requests until their token has expired.
  const expired = Promise.withResolvers<void>();
  await page.route('**/api/plans/**', (route) => expired.promise.then(() => route.continue()));
  await signIn(/Elena/);
  await expect.poll(() => requests.filter((path) => path.includes('/plans/')).length).toBeGreaterThan(3);
  control.expireAccessTokens();
  requests.length = 0;
  expired.resolve();
  await expect(page.getByText('Health Savings Account')).toBeVisible();
  await expect(page.getByTestId('claim-card-40127')).toBeAttached();
  expect(requests.filter((path) => path === '/oauth/token')).toHaveLength(1);
});

test('shows an error when the tokens are rejected right after sign-in', async ({ application }) => {
  const { page, control, url } = application;
  await page.goto(url);
  control.behave({ path: '/api/home', response: 'unauthorized' });
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  const popup = await opening;
  page.on('response', (response) => {
    if (response.url().endsWith('/oauth/token'))
      control.behave({ path: '/oauth/token', response: 'unauthorized' });
  });
  await popup.getByRole('button', { name: /Jordan/ }).click();
  await expect(page.getByText('Something went wrong. Try again or come back later.')).toBeVisible();
  await expect(page.getByTestId('login-nembra-btn')).toBeEnabled();
});

test('the browser’s back button goes back within the application', async ({ application }) => {
  const { page, url, signIn } = application;
  await page.goto(`${url}/control`);
  await page.goto(url);
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  await expect(page.getByRole('button', { name: 'Claims Filters' })).toBeVisible();
  const back = () => page.evaluate(() => history.back());
  await back();
  await expect(page.getByRole('link', { name: 'See all' })).toBeVisible();
  await back();
  await expect(page.getByTestId('home-plan-line')).toBeVisible();
  await back();
  await expect(page.getByTestId('home-plan-line')).toBeVisible();
  await page.getByTestId('home-account-btn').click();
  await page.getByTestId('account-settings-logout').click();
  await expect(page.getByTestId('login-nembra-btn')).toBeVisible();
  await back();
  await expect(page).toHaveURL(/control$/);
});

test('focus moves to a newly opened screen and is restored on back', async ({ application }) => {
  const { page, signIn } = application;
  await signIn(/Elena/);
  await expect(page.getByRole('heading', { name: /Hello/ })).toBeFocused();
  await page.getByTestId('home-plan-line').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Select a Plan' })).toBeFocused();
  await page.getByTestId('navigate-back-btn').press('Enter');
  await expect(page.getByTestId('home-plan-line')).toBeFocused();
});

test('a chunk that fails to load can be retried', async ({ application }) => {
  const { page, url } = application;
  const isTabShell = /signedIn-/;
  await page.route(isTabShell, (route) => route.abort());
  await page.goto(url);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('login-nembra-btn').click();
  await (await opening).getByRole('button', { name: /Jordan/ }).click();
  const retry = page.getByRole('button', { name: 'Try Again' });
  await expect(retry).toBeVisible();
  await expect(page.getByTestId('navigate-back-btn')).toBeHidden();
  await page.unroute(isTabShell);
  await retry.click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('each screen counts as one view, and navigators as none', async ({ application }) => {
  const { page, control, signIn } = application;
  await signIn(/Elena/);
  await page.getByRole('tab', { name: 'Claims' }).click();
  await page.getByRole('link', { name: 'See all' }).waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('home-account-btn').click();

  const views = () =>
    control
      .recorded('analytics')
      .map((event) => JSON.stringify(event))
      .filter((event) => event.includes('"event1":'))
      .map((event) => /"eVar2":"([^"]*)"/.exec(event)?.[1]);
  const expected = ['Dashboard', 'Claims', 'Dashboard', 'AccountSettings'].map(
    (route) => Screens[route]?.name ?? route,
  );
  await expect.poll(views).toEqual(expected);
});
