import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';

import { Dialog } from '@ui/components/Dialog';
import { ScreenKeyboardInset as RoomOniOS } from '@ui/components/ScreenKeyboardInset';
import { ScreenKeyboardInset as RoomOnAndroid } from '@ui/components/ScreenKeyboardInset.android';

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
