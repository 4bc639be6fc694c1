import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { buildSsoHeader, type SsoRequest } from '@core/api/sso';
import { setCookie } from '@platform/cookies';
import { startSession } from '@testing/pipelineFixture';

import { SsoWebView } from './SsoWebView';

jest.mock('@platform/cookies', () => ({ setCookie: jest.fn(async () => undefined) }));

const request: SsoRequest = {
  url: 'https://sso.example/am/start?partner=1',
  postObject: 'x-sso-target=ESI&policyId=4&RelayState=',
  headers: buildSsoHeader('sso-token'),
  screenTitle: 'Home delivery',
  authCookie: 'sso-token',
};
const signOn = { method: 'POST', headers: request.headers, body: request.postObject };

const open = async (params: object = request) => {
  const Stack = createNativeStackNavigator();
  await render(
    <Provider store={startSession().store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="SsoWebView" component={SsoWebView} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
};

const shown = () => screen.getByTestId('sso-web-view').props.source;
const goTo = (url: string, loading = false) =>
  act(async () => fireEvent(screen.getByTestId('sso-web-view'), 'navigationStateChange', { url, loading }));
const hopTo = (target: string) => `https://sso.example/gateway?realm=a&goto=${encodeURIComponent(target)}`;

const system = Platform.OS;
afterEach(() => {
  Platform.OS = system;
});

it('loads the page only when the cookie is stored', async () => {
  let store = () => {};
  jest.mocked(setCookie).mockReturnValueOnce(new Promise((resolve) => (store = resolve)));
  await open();
  expect(screen.queryByTestId('sso-web-view')).toBeNull();
  await act(async () => store());
  expect(shown()).toEqual({ uri: request.url, ...signOn });
  expect(setCookie).toHaveBeenCalledWith(
    'https://sso.example/am/idpssoinitpost',
    expect.objectContaining({ value: 'sso-token', domain: 'sso.example', path: '/am', secure: true }),
  );
});

it('shows the error instead of the page when there is no token', async () => {
  await open({ ...request, authCookie: '' });
  expect(screen.getByTestId('ssoWebView-error')).toBeOnTheScreen();
  expect(screen.queryByTestId('sso-web-view')).toBeNull();
});

it.each([
  ['android', 'https://sso.example/next?a=1&b=2', signOn],
  ['android', 'https://elsewhere.example/next', { method: 'GET' }],
  ['ios', 'https://sso.example/next', undefined],
] as const)('on %s a redirect to %s sends only what that URL may receive', async (os, target, expected) => {
  await open();
  Platform.OS = os;
  await goTo(hopTo(target));
  expect(shown()).toEqual(expected ? { uri: target, ...expected } : { uri: request.url, ...signOn });
});

it('shows an error when a page fails to load, but not during a redirect', async () => {
  await open();
  const view = screen.getByTestId('sso-web-view');
  const fail = () => act(async () => fireEvent(view, 'httpError', { nativeEvent: { statusCode: 503 } }));
  await goTo(hopTo('https://sso.example/next'));
  await fail();
  expect(screen.queryByTestId('ssoWebView-error')).toBeNull();
  await goTo('https://sso.example/next');
  expect(screen.getByText("We're having trouble loading Home delivery")).toBeOnTheScreen();
});

it.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'shows an error instead of a blank page after the system’s event "%s"',
  async (event) => {
    await open();
    await goTo(request.url);
    await act(async () => fireEvent(screen.getByTestId('sso-web-view'), event));
    expect(screen.getByTestId('ssoWebView-error')).toBeOnTheScreen();
  },
);

it('sends no form body with a GET', async () => {
  await open({ ...request, method: 'get' });
  expect(shown()).toEqual({ uri: request.url, method: 'GET', headers: request.headers });
});
