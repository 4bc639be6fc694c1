import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Overlay } from './Overlay';

jest.unmock('./useWindowOrder');
jest.useFakeTimers();

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

const windows = (visible: 'loading' | 'done' | 'none') => (
  <>
    {/* The one that follows stands first, so that its turn to open comes first too. */}
    <Overlay isVisible={visible === 'done'}>
      <Text>Saved</Text>
    </Overlay>
    <Overlay isVisible={visible === 'loading'}>
      <Text>Saving</Text>
    </Overlay>
  </>
);

it('opens a window once the one before it is gone', async () => {
  await render(windows('loading'));
  screen.getByText('Saving');

  await screen.rerender(windows('done'));
  expect(screen.queryByText('Saved')).toBeNull();
  await pass(200);
  expect(screen.queryByText('Saving')).toBeNull();
  expect(screen.queryByText('Saved')).toBeNull();
  await pass(200);
  screen.getByText('Saved');
});

it('opens none that is no longer wanted when its turn comes', async () => {
  await render(windows('loading'));
  await screen.rerender(windows('done'));
  await screen.rerender(windows('none'));
  await pass(1000);
  expect(screen.queryByText('Saved')).toBeNull();
});

it('waits for a window that left with its screen', async () => {
  const { unmount } = await render(windows('loading'));
  await unmount();
  await render(windows('done'));
  expect(screen.queryByText('Saved')).toBeNull();
  await pass(1000);
  screen.getByText('Saved');
});
