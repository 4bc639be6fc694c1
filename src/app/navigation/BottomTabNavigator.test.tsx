import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { create } from 'zustand';

import { LanguagePreferences } from '@features/settings/entries';
import { captureAlerts } from '@testing/alerts';
import { startSession } from '@testing/pipelineFixture';
import { startSandboxSession } from '@testing/sandboxSession';

import { BottomTabNavigator } from './BottomTabNavigator';
import { useTabs, type Tab } from './useTabs';

jest.mock('./useTabs', () => ({ useTabs: jest.fn() }));
jest.mock('./preloadAreas', () => ({ preloadAreas: jest.fn() }));

const Stack = createNativeStackNavigator();

const screenNamed = (name: string) => {
  const Screen = () => <Text>{name}</Text>;
  return <Stack.Screen key={name} name={name} component={Screen} />;
};

const Area = () => <Stack.Navigator>{['First', 'Search', 'Details'].map(screenNamed)}</Stack.Navigator>;
const Claims = () => <Stack.Navigator>{screenNamed('Claims')}</Stack.Navigator>;

const tab = (name: Tab['name'], component: Tab['component'], initialParams?: object): Tab => ({
  name,
  component,
  initialParams,
  label: 'navigation.home',
  testID: `${name} ${JSON.stringify(initialParams)}`,
  icon: () => null,
});

const claims = tab('Home', Claims);
const search = tab('FindCare', Area, { screen: 'Search' });
const container = createNavigationContainerRef<Record<string, undefined>>();

const useShownTabs = create<Tab[]>()(() => []);

const show = async (...tabs: Tab[]) => {
  useShownTabs.setState(tabs, true);
  jest.mocked(useTabs).mockImplementation(() => useShownTabs());
  const { store } = startSession();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Tabs" component={BottomTabNavigator} />
          {screenNamed('Survey')}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
};

const pressTab = (index: number) => fireEvent.press(screen.getAllByTestId('bottom-tab')[index]);
const open = (name: string) => act(async () => container.navigate(name));
const goBack = () => act(async () => container.goBack());
const current = () => container.getCurrentRoute()?.name;

it('keeps the stack of a tab when it is pressed again or covered', async () => {
  await show(claims, search);
  await pressTab(1);
  await open('Details');
  await pressTab(1);
  expect(current()).toBe('Details');

  await open('Survey');
  await goBack();
  expect(current()).toBe('Details');
  await goBack();
  expect(current()).toBe('Search');
});

it.each([
  ['a press', () => pressTab(1)],
  ['going back', goBack],
])('resets a tab to its initial screen after %s', async (_, comeBack) => {
  await show(claims, search);
  await pressTab(1);
  await open('Details');
  await pressTab(0);
  await comeBack();
  expect(current()).toBe('Search');
  expect(screen.queryByText('Claims')).toBeNull();
});

it('applies a change to the active tab only on the next visit', async () => {
  await show(claims, search);
  await pressTab(1);
  await open('Details');
  // The pharmacy tab depends on the pharmacy links, which are refetched repeatedly.
  await act(async () => useShownTabs.setState([claims, tab('FindCare', Area)], true));
  expect(current()).toBe('Details');

  await pressTab(0);
  await goBack();
  expect(current()).toBe('First');
});

it('opens another tab over unsaved settings only if the member discards them', async () => {
  const alerts = captureAlerts();
  jest.mocked(useTabs).mockReturnValue([tab('Home', LanguagePreferences), search]);
  const session = await startSandboxSession('elena');
  const navigation = await session.open(BottomTabNavigator as ComponentType<never>);
  await fireEvent.press(await screen.findByTestId('language-preferences-spoken-Spanish'));
  session.control.behave({ path: '*', method: 'POST', response: 'error' });

  await pressTab(0);
  expect(alerts.titles()).toEqual([]);
  await pressTab(1);
  await pressTab(1);
  await alerts.press('Unsaved Changes', 'Save');
  await alerts.press('Preferences Not Saved', 'OK');
  expect(screen.getByTestId('save-button')).toBeEnabled();

  await pressTab(1);
  await alerts.press('Unsaved Changes', 'Discard');
  expect(navigation.getCurrentRoute()?.name).toBe('Search');
  await pressTab(0);
  await pressTab(1);
  expect([navigation.getCurrentRoute()?.name, alerts.titles()]).toEqual(['Search', []]);
});
