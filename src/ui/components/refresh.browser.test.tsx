/** @jest-environment jsdom */
import { NavigationContainer } from '@react-navigation/native';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import '@app/memberTexts';
import { BaseScreen, type BaseScreenProps } from './BaseScreen';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const renderScreen = async (props: BaseScreenProps) => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <SafeAreaProvider>
        <NavigationContainer>
          <BaseScreen {...props} />
        </NavigationContainer>
      </SafeAreaProvider>,
    ),
  );
  return document.querySelector<HTMLElement>('[aria-label="Refresh"]');
};

afterEach(() => document.body.replaceChildren());

it.each<[string, BaseScreenProps]>([
  ['in the title bar', {}],
  ['in the body of a screen without one', { hideHeader: true }],
])('shows a refresh button %s', async (_, props) => {
  const onRefresh = jest.fn();
  const button = await renderScreen({ ...props, onRefresh });
  await act(async () => button?.click());
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

it.each<[string, BaseScreenProps]>([
  ['there is nothing to refresh', {}],
  ['refresh is disabled', { onRefresh: jest.fn(), disableRefresh: true }],
])('shows no refresh button when %s', async (_, props) => {
  expect(await renderScreen(props)).toBeNull();
});
