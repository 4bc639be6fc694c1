import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { AppRoutes } from '@core/navigation/routes';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';
import { Stack } from '@ui/navigation/Stack';

import { Home } from '../public';

import { PlanSelection } from './PlanSelection';

const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name="Dashboard" component={Home} />
    <Stack.Screen name="PlanSelection" component={PlanSelection} />
  </Stack.Navigator>
);
const Survey = () => <Text>Survey</Text>;

/** Chooses Elena's past plan, whose home document arrives when `release` is called. */
const choosePastPlan = async (response?: 'error') => {
  const session = await startSandboxSession('elena');
  session.control.behave({ path: '*/home', response });
  const navigation = createNavigationContainerRef<AppRoutes>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="BottomTab" component={Tabs} />
        <Stack.Screen name="PostChatSurvey" component={Survey} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: session.wrapper },
  );
  await press(/^PPO/);
  const release = session.holdResponses('home');
  await press(/^PDENT/, 'radio');
  return { ...session, navigation, release };
};

const hasSwipe = () => {
  const [shown] = screen.container.queryAll(
    ({ type, props }) => type === 'RNSScreen' && String(props.screenId).startsWith('PlanSelection'),
  );
  return shown.props.gestureEnabled;
};

it('ignores Android’s back key and the iOS swipe until the plan has loaded', async () => {
  const { navigation, release, store } = await choosePastPlan();
  await act(async () => navigation.goBack());
  screen.getByTestId('plan-selection-loading');
  expect(hasSwipe()).toBe(false);

  release();
  await screen.findByText('Hello, ELENA!');
  expect(navigation.getCurrentRoute()?.name).toBe('Dashboard');
  // Otherwise the next visit to plan selection would end at once.
  await waitFor(() => expect(store.getState().user.api.planSwitchSuccess).toBe(false));
});

it.each([
  ['succeeds', undefined, 'Dashboard'],
  ['fails', 'error', 'PlanSelection'],
] as const)('a survey that covers a switch which %s leads back to its result', async (_, response, route) => {
  const { navigation, release, store } = await choosePastPlan(response);
  await act(async () => navigation.navigate('PostChatSurvey'));
  release();
  await waitFor(() => expect(store.getState().user.api.planSwitchLoading).toBe(false));
  expect(navigation.getCurrentRoute()?.name).toBe('PostChatSurvey');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(route);
  expect(screen.queryByTestId('plan-selection-error') !== null).toBe(response !== undefined);
});
