import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { appSlice } from '@core/store/appSlice';

import { BaseScreen, type BaseScreenProps } from './BaseScreen';

const Stack = createNativeStackNavigator<Record<'First' | 'Second' | 'Third', undefined>>();

const renderScreens = async (second: BaseScreenProps, third: BaseScreenProps = {}) => {
  const store = configureStore({ reducer: combineReducers({ app: appSlice.reducer }) });
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="First">
            {({ navigation }) => <Text onPress={() => navigation.navigate('Second')}>to second</Text>}
          </Stack.Screen>
          <Stack.Screen name="Second">
            {({ navigation }) => (
              <BaseScreen {...second}>
                <Text onPress={() => navigation.navigate('Third')}>to third</Text>
              </BaseScreen>
            )}
          </Stack.Screen>
          <Stack.Screen name="Third">{() => <BaseScreen {...third} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await fireEvent.press(screen.getByText('to second'));
  return { isTabBarVisible: () => isBottomTabBarVisibleSelector(store.getState()) };
};

it('goes back, or calls onGoBackPress instead', async () => {
  const onGoBackPress = jest.fn();
  await renderScreens({ onGoBackPress });
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onGoBackPress).toHaveBeenCalledTimes(1);

  await renderScreens({});
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.queryByText('to third')).toBeNull();
});

it('keeps the tab bar hidden when the screen on top closes', async () => {
  const { isTabBarVisible } = await renderScreens({ hideBottomTabBar: true }, { hideBottomTabBar: true });
  expect(isTabBarVisible()).toBe(false);
  await fireEvent.press(screen.getByText('to third'));
  await fireEvent.press(screen.getByTestId('navigate-back-btn'));
  expect(isTabBarVisible()).toBe(false);
  await fireEvent.press(screen.getByTestId('navigate-back-btn'));
  expect(isTabBarVisible()).toBe(true);
});

const emptyTexts = () =>
  screen.container.queryAll(({ type, children }) => type === 'Text' && children.length === 0);

it('has no empty text in its title bar where VoiceOver would stop', async () => {
  await renderScreens({ screenTitle: 'Claims' });
  expect(emptyTexts().map(({ props }) => props.accessible)).toEqual([false]);
});

it('has no empty row above a title that needs the whole width', async () => {
  await renderScreens({ screenTitle: 'x'.repeat(30), showBackButton: false });
  expect(emptyTexts()).toEqual([]);
});

it('replaces the back button with a header action', async () => {
  const onPress = jest.fn();
  await renderScreens({ headerLeft: { element: <Text>Cancel</Text>, testID: 'cancel', onPress } });
  expect(screen.queryByTestId('navigate-back-btn')).toBeNull();
  await userEvent.press(screen.getByTestId('cancel'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
