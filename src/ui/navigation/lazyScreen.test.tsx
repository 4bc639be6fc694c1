import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { trackErrorEvent } from '@core/analytics/analytics';
import { startSession } from '@testing/pipelineFixture';
import { LoadingScreen } from '@ui/components/LoadingScreen';

import { lazyScreen } from './lazyScreen';

jest.mock('@ui/components/LoadingScreen', () => ({ LoadingScreen: jest.fn(() => null) }));
jest.mock('@core/analytics/analytics', () => ({ trackErrorEvent: jest.fn() }));

const Loaded = () => <Text>An area</Text>;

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
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  expect(await screen.findByText('An area')).toBeOnTheScreen();
  expect(trackErrorEvent).toHaveBeenCalledWith(offline);
});
