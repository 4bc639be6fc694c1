import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, StyleSheet, Text } from 'react-native';

import { LayerHost } from '@ui/overlay/Layer';

import { SwipeableSheet } from './SwipeableSheet';
import { nearestSnapIndex, snapHeights } from './sheet/snapHeights';
import { defaultSnapPoints, maxiOSSnapPoint } from './snapPoints';

const content = <Text>Notes</Text>;

it('shows its content while open and requests closing on a backdrop press', async () => {
  const onOpenChange = jest.fn();
  const sheet = (open: boolean) => (
    <SwipeableSheet open={open} onOpenChange={onOpenChange} snapPoints={[94, 50]}>
      {content}
    </SwipeableSheet>
  );
  await render(sheet(false));
  expect(screen.queryByText('Notes')).toBeNull();

  await screen.rerender(sheet(true));
  screen.getByText('Notes');
  await fireEvent.press(screen.getByTestId('swipeable-sheet-overlay'));
  expect(onOpenChange.mock.calls).toEqual([[false]]);
  screen.getByText('Notes');
});

it("is not preceded by a nameless button in TalkBack's order", async () => {
  await render(
    <SwipeableSheet open onOpenChange={jest.fn()}>
      {content}
    </SwipeableSheet>,
  );
  // On Android, either of them lets TalkBack stop at a view.
  expect(screen.getByTestId('swipeable-sheet-overlay').props).toMatchObject({
    accessible: false,
    focusable: false,
  });
});

it('steps through the snap points when the handle is pressed', async () => {
  const onPositionChange = jest.fn();
  await render(
    <SwipeableSheet open snapPoints={[94, 75, 50]} defaultPosition={1} onPositionChange={onPositionChange}>
      {content}
    </SwipeableSheet>,
  );
  const handle = screen.getByLabelText('Change height');
  await fireEvent.press(handle);
  await fireEvent.press(handle);
  expect(onPositionChange.mock.calls).toEqual([[0], [2]]);
});

it('hides the handle with hideHandle', async () => {
  await render(
    <SwipeableSheet open hideHandle>
      {content}
    </SwipeableSheet>,
  );
  expect(screen.queryByTestId('swipeable-sheet-handle-container')).toBeNull();
});

it('does not block touches above the sheet', async () => {
  await render(
    <SwipeableSheet open hideOverlay snapPoints={['100%', 90]} snapPointsMode="mixed" defaultPosition={1}>
      {content}
    </SwipeableSheet>,
  );
  const heightsThatTakeTouches = [];
  for (let view = screen.getByTestId('swipeable-sheet-frame').parent; view; view = view.parent) {
    const {
      pointerEvents = view.props.pointerEvents,
      height,
      transform,
    } = StyleSheet.flatten(view.props.style) ?? {};
    const isMovedDown = transform !== undefined;
    if (pointerEvents !== 'box-none' && !isMovedDown) heightsThatTakeTouches.push(height);
  }
  expect(heightsThatTakeTouches).toEqual([90]);
});

it("keeps the screen when Android's back key goes back within the sheet", async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onBack = jest.fn();
  await render(
    <SwipeableSheet open hideOverlay onBack={onBack}>
      {content}
    </SwipeableSheet>,
  );
  expect(listen.mock.lastCall?.[1]({} as never)).toBe(true);
  expect(onBack).toHaveBeenCalledTimes(1);
});

it('renders above the screens in zIndex order when it has no overlay', async () => {
  const sheet = (name: string, zIndex: number) => (
    <SwipeableSheet open hideOverlay zIndex={zIndex} testID={name}>
      <Text>{name}</Text>
    </SwipeableSheet>
  );
  const screens = (
    <>
      {sheet('detail', 550)}
      {sheet('list', 500)}
    </>
  );
  await render(<LayerHost />);
  await screen.rerender(
    <>
      <LayerHost />
      {screens}
    </>,
  );
  expect(screen.getAllByText(/detail|list/).map(({ props }) => props.children)).toEqual(['list', 'detail']);
});

it('derives snap heights from the screen height and stays clear of the status bar', () => {
  expect(snapHeights([100, 33], 'percent', 800, 40)).toEqual([760, 264]);
  expect(snapHeights(['100%', '33%', 90], 'mixed', 800, 0)).toEqual([800, 264, 90]);
  expect(maxiOSSnapPoint).toBe(94);
  expect(defaultSnapPoints).toEqual(['94%', '33%', 90]);
});

it.each([
  ['the nearest point', 700, 0, true, 0],
  ['the point that a fling reaches', 700, 2000, true, 1],
  ['closed', 100, 0, true, -1],
  ['the lowest point when it can not be closed', 100, 2000, false, 1],
])('snaps to: %s', (_, height, speed, canClose, expected) => {
  expect(nearestSnapIndex([800, 300], height, speed, canClose)).toBe(expected);
});
