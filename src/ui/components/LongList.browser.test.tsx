/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';

import { LongList } from './LongList';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

it('ignores what the observer reports after the list has unmounted', async () => {
  let report: ((entries: { isIntersecting: boolean }[]) => void) | undefined;
  class Observer {
    constructor(callback: typeof report) {
      report = callback;
    }
    observe = jest.fn();
    disconnect = jest.fn();
  }
  Object.assign(globalThis, { IntersectionObserver: Observer });

  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(<LongList data={['claim']} keyExtractor={String} renderItem={() => <Text>Claim</Text>} />),
  );
  expect(document.querySelectorAll('[role=listitem]')).toHaveLength(1);
  await act(async () => root.unmount());
  expect(() => report!([{ isIntersecting: true }])).not.toThrow();
});
