import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { createStore, rtkQueryApis, type AppStore } from '@app/store';
import type { HomeResponse } from '@core/store/member';
import { authorize } from '@platform/signIn';
import { createSandbox } from '@sandbox/app';
import { handleRequestsWith } from '@testing/network';

import { useLogin } from '../useLogin';

import { Login } from './Login';

jest.mock('@platform/signIn', () => ({ authorize: jest.fn() }));

/** Resolves once the member's home document is in the store. */
const homeOf = (store: AppStore) =>
  new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      if (store.getState().user.allPlans.length === 0) return;
      stop();
      resolve();
    });
  });

let sandbox: ReturnType<typeof createSandbox>;
let store: AppStore;

beforeEach(() => {
  sandbox = createSandbox();
  jest.mocked(authorize).mockImplementation(() => sandbox.control.signIn('jordan'));
  store = createStore({ autoBatch: false });
  handleRequestsWith(sandbox.fetch);
});

afterEach(async () => {
  await cleanup();
  for (const api of rtkQueryApis) store.dispatch(api.util.resetApiState());
});

async function openLogin() {
  const navigation = createNavigationContainerRef();
  const Stack = createNativeStackNavigator();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Login" component={Login} />
          <Stack.Screen name="BottomTab">{() => <Text>The tabs</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return navigation;
}

const findSignInButton = () => screen.findByText('Log In / Create Account', undefined, { timeout: 10_000 });

async function signIn() {
  const signInButton = await findSignInButton();
  await act(async () => {
    const home = homeOf(store);
    await fireEvent.press(signInButton);
    await home;
  });
  expect(await screen.findByText('The tabs')).toBeOnTheScreen();
}

it('opens the tabs after sign-in, and reopens them after navigating back', async () => {
  const navigation = await openLogin();
  await signIn();

  await act(async () => navigation.goBack());
  expect(await screen.findByText('The tabs')).toBeOnTheScreen();
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Login', 'BottomTab']);
});

it('lets the next member sign in after one whose home document has no feature links', async () => {
  handleRequestsWith(async (request) => {
    const response = await sandbox.fetch(request);
    if (new URL(request.url).pathname !== '/api/home') return response;
    const document = (await response.json()) as HomeResponse;
    return Response.json({ ...document, _links: { self: document._links.self } });
  });
  await openLogin();
  await fireEvent.press(await findSignInButton());
  await waitFor(() => expect(store.getState().user.error.errorMessage).toMatch(/went wrong/));
  handleRequestsWith(sandbox.fetch);
  await signIn();
});

it('returns the state of the sign-in request', async () => {
  await openLogin();
  await findSignInButton();
  const { result } = await renderHook(useLogin, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  sandbox.control.behave({ path: '/api/home', response: 'error', times: 1 });
  await act(async () => result.current.handleNembraLogin());
  expect(result.current.error).toEqual({ message: expect.stringContaining('went wrong') });
});

it.each(['error', 'drop', 'empty', 'html', 'noFields', 'nulls'] as const)(
  'recovers on the first retry after the base resources respond with "%s"',
  async (response) => {
    sandbox.control.behave({ path: '/api/baseResources/*', response, times: 1 });
    await openLogin();
    await fireEvent.press(await screen.findByRole('button', { name: /try again/i }, { timeout: 10_000 }));
    await signIn();
  },
);
