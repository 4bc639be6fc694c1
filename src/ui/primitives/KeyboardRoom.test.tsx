import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Dialog } from '@ui/components/Dialog';

jest.mock('@ui/components/ScreenRoom', () => jest.requireActual('@ui/components/ScreenRoom.android'));

const layout = { persist: () => undefined, nativeEvent: { layout: { y: 0, height: 800 } } };
const keyboard = { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 500 } };

it.each([
  [
    'a dialog',
    <Dialog key="" isVisible input={{}} buttons={[]} />,
    () => screen.getByTestId('dialog').parent,
  ],
  [
    'a screen on Android',
    <BaseScreen key="" />,
    () => screen.getByTestId('base-screen-scrollview').parent?.parent,
  ],
])('keeps %s above the keyboard', async (_, content, findRoom) => {
  await render(<NavigationContainer>{content}</NavigationContainer>);
  const room = findRoom()!;
  await fireEvent(room, 'layout', layout);
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', keyboard));
  expect(room).toHaveStyle({ paddingBottom: 300 });
});
