import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { whenUncovered } from '@ui/navigation/whenUncovered';

import { Overlay } from './Overlay';

jest.unmock('./useModalQueue');
jest.useFakeTimers();

const advance = (time: number) => act(() => jest.advanceTimersByTime(time));

const modals = (visible: 'loading' | 'done' | 'none') => (
  <>
    {/* The next modal comes first in the tree, so its effect runs first too. */}
    <Overlay isVisible={visible === 'done'}>
      <Text>Saved</Text>
    </Overlay>
    <Overlay isVisible={visible === 'loading'}>
      <Text>Saving</Text>
    </Overlay>
  </>
);

it('opens a modal only after the previous one has closed', async () => {
  await render(modals('loading'));
  screen.getByText('Saving');

  await screen.rerender(modals('done'));
  expect(screen.queryByText('Saved')).toBeNull();
  await advance(200);
  expect(screen.queryByText('Saving')).toBeNull();
  expect(screen.queryByText('Saved')).toBeNull();
  await advance(200);
  screen.getByText('Saved');
});

it('skips a modal that was hidden while queued', async () => {
  await render(modals('loading'));
  await screen.rerender(modals('done'));
  await screen.rerender(modals('none'));
  await advance(1000);
  expect(screen.queryByText('Saved')).toBeNull();
});

it('waits for a modal that was unmounted with its screen', async () => {
  const { unmount } = await render(modals('loading'));
  await unmount();
  await render(modals('done'));
  expect(screen.queryByText('Saved')).toBeNull();
  await advance(1000);
  screen.getByText('Saved');
});

it('holds back a screen that would open behind a modal', async () => {
  const navigate = jest.fn();
  await render(modals('loading'));
  whenUncovered(navigate);
  await advance(1000);
  expect(navigate).not.toHaveBeenCalled();
  await screen.rerender(modals('none'));
  await advance(1000);
  expect(navigate).toHaveBeenCalledTimes(1);
});
