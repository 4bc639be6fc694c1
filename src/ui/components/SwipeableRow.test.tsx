import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { SwipeableProps } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { reportTouch } from '@ui/overlay/touchOutside';
import { Pressable } from '@ui/primitives/Pressable';

import { SwipeableRow, type SwipeAction } from './SwipeableRow';

const mockSwipeable = { close: jest.fn(), props: {} as SwipeableProps };

// The gesture runs on the UI thread, so the tests report its outcome themselves.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  SwipeDirection: { LEFT: 'left', RIGHT: 'right' },
  default: function Swipeable(props: SwipeableProps) {
    const { useImperativeHandle } = jest.requireActual('react');
    const value = jest.requireActual('react-native-reanimated').useSharedValue(0);
    useImperativeHandle(props.ref, () => Object.assign(mockSwipeable, { props }));
    return (
      <>
        {props.renderLeftActions?.(value, value, mockSwipeable as never)}
        {props.renderRightActions?.(value, value, mockSwipeable as never)}
        {props.children}
      </>
    );
  },
}));

const action = (label: string): SwipeAction => ({
  label,
  icon: null,
  backgroundColor: '$red3',
  onPress: jest.fn(),
});

async function renderRow() {
  mockSwipeable.close.mockClear();
  const actions = { leftAction: action('Snooze'), rightAction: action('Delete') };
  await render(
    <View>
      <SwipeableRow {...actions} testID="row">
        {(props) => (
          <Pressable {...props}>
            <Text>Content</Text>
          </Pressable>
        )}
      </SwipeableRow>
    </View>,
  );
  return actions;
}

const swipeRight = () => act(async () => mockSwipeable.props.onSwipeableWillOpen?.('right' as never));

it('reveals only the left action on a swipe to the right, and closes after it', async () => {
  const { leftAction } = await renderRow();
  expect(screen.queryByRole('button', { name: 'Snooze' })).toBeNull();
  await swipeRight();
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Snooze' }));
  expect(leftAction.onPress).toHaveBeenCalledTimes(1);
  expect(mockSwipeable.close).toHaveBeenCalledTimes(1);
});

it('closes on a touch elsewhere, but not on one of its own', async () => {
  await renderRow();
  await swipeRight();
  const ownTouch = { nativeEvent: {} };
  await fireEvent(screen.getByTestId('row'), 'touchStart', ownTouch);
  reportTouch(ownTouch as never);
  expect(mockSwipeable.close).not.toHaveBeenCalled();
  reportTouch({ nativeEvent: {} } as never);
  expect(mockSwipeable.close).toHaveBeenCalledTimes(1);
});
