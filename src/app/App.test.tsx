import { act, cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { getRootNavigation } from '@core/navigation/rootNavigation';
import { registerChat } from '@core/session/chat';
import { createPlanGuard } from '@core/session/generations';
import { updateUserIsIdle } from '@core/store/appSlice';
import { logOutSuccess, setRefreshTokenFailed, updateSelectedPlan } from '@core/store/userSlice';
import { userApi } from '@features/session/store';
import { showDateRangeDialog } from '@platform/datePicker/rangeDialog';
import * as flagClient from '@platform/flagClient';
import { identifiedContext } from '@platform/flagClient/fake';
import { authorize } from '@platform/signIn';
import { hideSplashScreen } from '@platform/splashScreen';
import { createSandbox } from '@sandbox/app';
import { handleRequestsWith, holdResponses } from '@testing/network';
import { InputFrame } from '@ui/components/field/InputFrame';
import { hideToast, useShownToast } from '@ui/components/showToast';
import { layers } from '@ui/overlay/layers';

import { App } from './App';
import { rtkQueryApis, store } from './store';

jest.mock('@platform/signIn', () => ({ authorize: jest.fn() }));
jest.mock('@platform/splashScreen', () => ({ hideSplashScreen: jest.fn() }));
jest.mock('@ui/components/DateRangeHost', () => jest.requireActual('@ui/components/DateRangeHost.android'));
jest.mock('@ui/theme/useReducedMotion', () => ({ useReducedMotion: () => true }));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 360, height: 800 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  },
}));
configure({ asyncUtilTimeout: 20_000 });

const sandbox = createSandbox();

beforeEach(() => {
  sandbox.control.reset();
  handleRequestsWith(sandbox.fetch);
  jest.mocked(authorize).mockImplementation(() => sandbox.control.signIn('rosa'));
});

afterEach(async () => {
  jest.restoreAllMocks();
  await cleanup();
  hideToast();
  store.dispatch(logOutSuccess());
  for (const api of rtkQueryApis) store.dispatch(api.util.resetApiState());
});

const findSignInButton = () => screen.findByText('Log In / Create Account');
const findTabs = () => screen.findAllByTestId('bottom-tab');

/** What the sign-in button does. */
function signIn() {
  const linkOf = (name: string) =>
    store.getState().base.resources.find(({ feature }) => feature === name)?.link ?? '';
  const request = {
    authUrl: linkOf('nembra-authorization'),
    tokenUrl: linkOf('nembra-access-token'),
    homeUrl: linkOf('home'),
    isUsingSandbox: true,
  };
  return store.dispatch(userApi.endpoints.login.initiate(request));
}

async function openTabs() {
  const app = await render(<App />);
  await findSignInButton();
  await act(async () => void (await signIn()));
  await findTabs();
  return app;
}

// Android keeps the JavaScript running when it recreates the activity, but renders the app anew.

it.each([
  ['has ended', false],
  ['ends', true],
])('keeps the member signed in when a new activity starts after the old one %s', async (_, overlaps) => {
  const old = await openTabs();
  const identify = jest.spyOn(flagClient, 'identify');
  if (!overlaps) await old.unmount();
  await render(<App />);
  if (overlaps) await old.unmount();
  expect(await findTabs()).not.toHaveLength(0);
  expect(await screen.findByText(/Hello, Rosa/i)).toBeOnTheScreen();
  expect(identify).not.toHaveBeenCalledWith(expect.objectContaining({ kind: 'device' }));

  // A live chat that began in the old activity ends in the new one.
  await act(async () => getRootNavigation()?.navigate('PostChatSurvey'));
  expect(await screen.findByText('Start Survey')).toBeOnTheScreen();
});

it('signs out a member who comes back to a new activity after the idle limit', async () => {
  let app = await openTabs();
  await waitFor(() =>
    expect(identifiedContext()).toMatchObject({ user: { key: store.getState().user.mid } }),
  );
  const { now } = Date;
  const comeBackAfter = async (minutes: number) => {
    jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
    await app.unmount();
    app = await render(<App />);
  };
  await act(async () => layers.put({ id: 'sheet', zIndex: 1, content: <InputFrame borderColor="$color" /> }));
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 7 * 60_000);
  await fireEvent.changeText(screen.getByDisplayValue(''), 'Dear');
  await act(async () => layers.remove('sheet'));

  // Like the typing, what a screen reader does sends no touch.
  await comeBackAfter(14);
  const [tab] = await findTabs();
  await fireEvent(tab, 'clickCapture');
  await comeBackAfter(21);
  await findTabs();
  await fireEvent.scroll(screen.getByTestId('base-screen-scrollview'));
  await comeBackAfter(28);
  expect(await findTabs()).not.toHaveLength(0);
  await comeBackAfter(29);
  expect(await screen.findByText('Your session has ended')).toBeOnTheScreen();
  expect(await findSignInButton()).toBeEnabled();
  expect(identifiedContext()).toMatchObject({ kind: 'device' });
});

it('updates the feature flags when a benefit becomes known after the member has left Home', async () => {
  const release = holdResponses('find-care-rx');
  await openTabs();
  const [home, claims] = await findTabs();
  await fireEvent.press(claims);
  expect(screen.queryByText(/Hello, Rosa/i)).toBeNull();
  const identify = jest.spyOn(flagClient, 'identify');
  await act(async () => release());
  await waitFor(() => expect(identifiedContext()).toMatchObject({ user: { hasPrime: true } }));
  expect(identify).toHaveBeenCalledTimes(1);

  // That request may have been lost.
  await fireEvent.press(home);
  expect(identify).toHaveBeenCalledTimes(2);

  // A sign-out empties the store while the tabs are still open.
  await act(async () => store.dispatch(logOutSuccess()));
  expect(identify).toHaveBeenCalledTimes(2);
});

it('leaves an idle session before the server has ended it, and tells the member once', async () => {
  await openTabs();
  const isCurrent = createPlanGuard();
  const release = holdResponses('revoke', 'POST');
  const toasts: unknown[] = [];
  const stopListening = useShownToast.subscribe(({ toast }) => toast && toasts.push(toast.text1));
  await act(async () => store.dispatch(updateUserIsIdle()));
  expect(screen.queryByTestId('bottom-tab')).toBeNull();
  expect(await screen.findByTestId('login-nembra-btn')).toBeDisabled();
  // The session can't continue, although a token refresh may still fail.
  await act(async () => store.dispatch(setRefreshTokenFailed({ tokenRefreshFailed: true })));
  expect(screen.queryByTestId('token-refresh-fail-container')).toBeNull();
  expect(isCurrent()).toBe(false);

  await act(async () => release());
  expect(await findSignInButton()).toBeEnabled();
  expect(toasts).toEqual(['Your session has ended']);
  stopListening();
});

it('ends a chat that the member has started while the server was ending the session', async () => {
  let isRunning = false;
  registerChat({ isRunning: () => isRunning, close: () => (isRunning = false) });
  await openTabs();
  const release = holdResponses('revoke', 'POST');
  await fireEvent.press(await screen.findByTestId('home-account-btn'));
  await fireEvent.press(await screen.findByText('Log out'));
  isRunning = true;
  await act(async () => release());
  await findSignInButton();
  expect(isRunning).toBe(false);
});

it.each([
  ['an idle session', updateUserIsIdle(), 'login-nembra-btn'],
  [
    'a failed token refresh',
    setRefreshTokenFailed({ tokenRefreshFailed: true }),
    'token-refresh-fail-container',
  ],
])('closes an open date range after %s', async (_, end, nextScreen) => {
  await openTabs();
  const release = holdResponses('revoke', 'POST');
  const calendarConstraints = { start: Date.UTC(2024, 0, 1), end: Date.UTC(2024, 0, 31), selectableDays: [] };
  await act(async () => void showDateRangeDialog({ calendarConstraints }));
  expect(screen.getByText('First and last day')).toBeOnTheScreen();
  await act(async () => store.dispatch(end));
  expect(await screen.findByTestId(nextScreen)).toBeOnTheScreen();
  expect(screen.queryByText('First and last day')).toBeNull();
  await act(async () => release());
});

it('completes a sign-in or a sign-out that was running when the activity was recreated', async () => {
  const browser = Promise.withResolvers<void>();
  jest.mocked(authorize).mockImplementation(async () => {
    await browser.promise;
    return sandbox.control.signIn('rosa');
  });
  const first = await render(<App />);
  await findSignInButton();
  expect(hideSplashScreen).toHaveBeenCalled();
  void signIn();
  await first.unmount();
  const second = await render(<App />);
  expect(await screen.findByTestId('login-nembra-btn')).toBeDisabled();
  await act(async () => browser.resolve());
  expect(await findTabs()).not.toHaveLength(0);

  const release = holdResponses('revoke', 'POST');
  await act(async () => store.dispatch(updateUserIsIdle()));
  await second.unmount();
  await render(<App />);
  expect(screen.queryByTestId('bottom-tab')).toBeNull();
  await act(async () => release());
  expect(await findSignInButton()).toBeEnabled();
});

it.each([
  ['loads', 1, /^PDENT/],
  ['fails to load', 3, /^PPO\+, PDENT/],
])(
  'waits for the plan that was loading when the activity was recreated, and it %s',
  async (_, index, shown) => {
    jest.mocked(authorize).mockImplementation(() => sandbox.control.signIn('elena'));
    const old = await openTabs();
    await screen.findByText(/Hello, Elena/i);
    const release = holdResponses('home');
    const plan = store.getState().user.allPlans[index];
    await act(async () => store.dispatch(updateSelectedPlan(plan)));
    await old.unmount();

    await render(<App />);
    expect(await screen.findByTestId('login-nembra-btn')).toBeDisabled();
    expect(screen.queryByTestId('bottom-tab')).toBeNull();
    await act(async () => release());
    expect(await screen.findByText(shown)).toBeOnTheScreen();
    // The dashboard has requested the data of the plan that it shows.
    await waitFor(() => expect(store.getState().user.screens.homeFinished).toBe(true));
  },
);

it('tells layers how high the system’s navigation bar is', async () => {
  const BottomInset = () => <Text>The inset is {use(SafeAreaInsetsContext)?.bottom}</Text>;
  await render(<App />);
  await act(async () => layers.put({ id: 'sheet', zIndex: 1, content: <BottomInset /> }));
  expect(screen.getByText('The inset is 48')).toBeOnTheScreen();
  await act(async () => layers.remove('sheet'));
});
