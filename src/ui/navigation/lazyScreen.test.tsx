import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { trackErrorEvent } from '@core/analytics/analytics';
import { registerChat } from '@core/session/chat';
import { registerCache } from '@core/session/memberData';
import { reloadIfOutdated } from '@platform/release';
import { startSession } from '@testing/pipelineFixture';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { lazyScreen } from './lazyScreen';

jest.mock('@ui/components/LoadingScreen', () => ({ LoadingScreen: jest.fn(() => null) }));
jest.mock('@core/analytics/analytics', () => ({ trackErrorEvent: jest.fn() }));
jest.mock('@platform/release', () => ({ reloadIfOutdated: jest.fn() }));

const Loaded = () => <Text>An area</Text>;

const renderInStack = async (Area: ComponentType) => {
  const Stack = createNativeStackNavigator();
  await render(
    <Provider store={startSession().store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Area" component={Area} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
};

it.each([
  ['after a spinner', false],
  ['immediately when it was preloaded', true],
])('shows an area %s', async (_, isPreloaded) => {
  const Area = lazyScreen(async () => Loaded);
  if (isPreloaded) Area.preload();
  await Promise.resolve();
  jest.mocked(LoadingScreen).mockClear();
  await render(<Area />);
  expect(screen.getByText('An area')).toBeOnTheScreen();
  expect(jest.mocked(LoadingScreen).mock.calls.length > 0).toBe(!isPreloaded);
});

it('reports an area that fails to load, and retries', async () => {
  const offline = new Error('offline');
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => Loaded).mockRejectedValueOnce(offline);
  const Area = lazyScreen(load);
  await renderInStack(Area);
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  expect(await screen.findByText('An area')).toBeOnTheScreen();
  expect(trackErrorEvent).toHaveBeenCalledWith(offline);
  expect(reloadIfOutdated).not.toHaveBeenCalled();
});

it.each([
  ['looks for a newer release when a retry fails', false],
  ['keeps the page during a chat, even if a retry fails', true],
])('%s', async (_, isChatting) => {
  jest.spyOn(console, 'error').mockImplementation();
  const cancel = jest.fn();
  jest.mocked(reloadIfOutdated).mockClear().mockReturnValue(cancel);
  registerChat({ isRunning: () => isChatting, close: jest.fn() });
  const load = jest.fn(() => Promise.reject(new Error('missing')));
  await renderInStack(lazyScreen(load));
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByTestId('screen-crashed');
  expect(load).toHaveBeenCalledTimes(2);
  expect(reloadIfOutdated).toHaveBeenCalledTimes(isChatting ? 0 : 1);
  expect(cancel).not.toHaveBeenCalled();
  await screen.unmount();
  expect(cancel).toHaveBeenCalledTimes(isChatting ? 0 : 1);
});

it('loads an area again when it is opened again after a failure', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => Loaded).mockRejectedValueOnce(new Error('offline'));
  const Area = lazyScreen(load);
  await renderInStack(Area);
  await screen.findByTestId('screen-crashed');
  await screen.unmount();
  await renderInStack(Area);
  expect(await screen.findByText('An area')).toBeOnTheScreen();
});

it('loads an area when it is opened after a failed preload', async () => {
  const load = jest.fn(async () => Loaded).mockRejectedValueOnce(new Error('offline'));
  const Area = lazyScreen(load);
  await act(async () => Area.preload());
  expect(load).toHaveBeenCalledTimes(1);
  await renderInStack(Area);
  expect(await screen.findByText('An area')).toBeOnTheScreen();
});

it('clears the caches when it retries a screen that crashed, so the first press recovers', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let cached: string | null = null;
  registerCache(() => (cached = 'fresh'));
  const Crashing = () => <Text>{cached!.toUpperCase()}</Text>;
  const Area = lazyScreen(async () => Crashing);
  await renderInStack(Area);
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  expect(await screen.findByText('FRESH')).toBeOnTheScreen();
});
