import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Overlay } from '@ui/overlay/Overlay';

import { Toast } from './Toast';
import { hideToast, showToast, type ToastOptions } from './showToast';

jest.useFakeTimers();

const show = async (options: ToastOptions) => {
  await render(<Toast />);
  await act(() => showToast(options));
};

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

afterEach(() => act(hideToast));

it('stays until closed, then calls onClosePress', async () => {
  const onClosePress = jest.fn(() => expect(screen.getByText('No results')).toBeTruthy());
  await show({ type: 'info', text1: 'Title', text2: 'No results', onClosePress });
  await pass(60_000);
  expect(screen.queryByText('Title')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1000);
  expect(screen.queryByText('No results')).toBeNull();
  expect(onClosePress).toHaveBeenCalledTimes(1);
});

it('hides automatically when configured to', async () => {
  await show({ type: 'error', text2: 'Not saved', autoHide: true, visibilityTime: 10_000 });
  await pass(9_000);
  screen.getByText('Not saved');
  await pass(2_000);
  expect(screen.queryByText('Not saved')).toBeNull();
});

it('restarts the timer for a new toast', async () => {
  await show({ type: 'error', text2: 'First', autoHide: true, visibilityTime: 2000 });
  await pass(1000);
  await act(() => showToast({ type: 'successToast', text1: 'Second' }));
  await pass(5000);
  screen.getByText('Second');
  expect(screen.queryByText('First')).toBeNull();
});

it.each(['error', 'info', 'successToast'] as const)(
  'calls the right handler when %s closes',
  async (type) => {
    const beside = jest.fn();
    const inside = jest.fn();
    await show({ type, text2: 'text', onClosePress: beside, props: { onClosePress: inside } });
    await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(beside).not.toHaveBeenCalled();
    expect(inside).toHaveBeenCalledTimes(type === 'successToast' ? 0 : 1);
  },
);

it('moves to the top modal, which would cover it otherwise', async () => {
  const app = (isSheetOpen: boolean, isQuestionOpen: boolean) => (
    <>
      <Overlay isVisible={isSheetOpen} testID="sheet">
        <Text>Notes</Text>
        <Overlay isVisible={isQuestionOpen} testID="question">
          <Text>Discard?</Text>
        </Overlay>
      </Overlay>
      <Toast />
    </>
  );
  await render(app(true, false));
  await act(() => showToast({ type: 'error', text2: 'Not saved' }));
  within(screen.getByTestId('sheet')).getByText('Not saved');
  await screen.rerender(app(true, true));
  within(screen.getByTestId('question')).getByText('Not saved');
  await screen.rerender(app(false, false));
  expect(screen.getAllByText('Not saved')).toHaveLength(1);
});
