import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Dialog } from '@ui/components/Dialog';
import { ScreenKeyboardInset as RoomOniOS } from '@ui/components/ScreenKeyboardInset';
import { ScreenKeyboardInset as RoomOnAndroid } from '@ui/components/ScreenKeyboardInset.android';
import { SwipeableSheet } from '@ui/components/SwipeableSheet';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';

jest.mock('@ui/keyboard/useKeyboardHeight', () =>
  jest.requireActual('@ui/keyboard/useKeyboardHeight.android'),
);

const layout = { persist: () => undefined, nativeEvent: { layout: { y: 0, height: 800 } } };
const keyboard = { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 500 } };
const body = <Text testID="body">text</Text>;

it.each([
  ['a dialog', 300, <Dialog key="" isVisible input={{}} buttons={[]} testID="body" />],
  [
    'a scrolling screen on Android',
    300,
    <RoomOnAndroid key="" scrolls>
      {body}
    </RoomOnAndroid>,
  ],
  [
    'a screen on iOS that doesn’t scroll',
    300,
    <RoomOniOS key="" scrolls={false}>
      {body}
    </RoomOniOS>,
  ],
  [
    'a scrolling screen on iOS, which adjusts its own insets,',
    0,
    <RoomOniOS key="" scrolls>
      {body}
    </RoomOniOS>,
  ],
])('pads %s by %i points to avoid the keyboard', async (_, paddingBottom, content) => {
  await render(content);
  const container = screen.getByTestId('body').parent!;
  await fireEvent(container, 'layout', layout);
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', keyboard));
  expect(container).toHaveStyle({ paddingBottom });
});

it('ends the scroll view of a sheet at the keyboard on Android, however far the sheet is up', async () => {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 40, left: 0 }}>
      <SwipeableSheet open snapPoints={[600, 450]} snapPointsMode="mixed">
        <SwipeableSheetScrollView>{body}</SwipeableSheetScrollView>
      </SwipeableSheet>
    </SafeAreaInsetsContext>,
  );
  const spaceBelow = () =>
    StyleSheet.flatten(screen.getByTestId('swipeable-sheet-scroll-view').props.style).marginBottom;
  const show = (height: number) =>
    act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height } }));
  const closed = spaceBelow();
  await show(300);
  expect(spaceBelow()).toBe(340);
  await fireEvent.press(screen.getByLabelText('Change height'));
  expect(spaceBelow()).toBe(490);
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(spaceBelow()).toBe(closed);
});
