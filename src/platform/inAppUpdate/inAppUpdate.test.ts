import { AppState } from 'react-native';

import { startImmediateUpdate } from './index.android';

const mockListeners = new Map<string, () => void>();

jest.mock('expo-in-app-updates', () => ({
  addUpdateListener: (name: string, listener: () => void) => {
    mockListeners.set(name, listener);
    return () => mockListeners.delete(name);
  },
  startUpdate: async () => true,
}));

it.each([
  ['canceled', () => mockListeners.get('updateCancelled')?.()],
  // The library opens the store instead, and sends no event.
  ['unavailable', () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active')],
])('resolves to "%s" when the member comes back without the update', async (outcome, comeBack) => {
  jest.mocked(AppState.addEventListener).mockReturnValue({ remove: jest.fn() } as never);
  const update = startImmediateUpdate();
  await Promise.resolve();
  comeBack();
  await expect(update).resolves.toBe(outcome);
  expect(mockListeners.size).toBe(0);
});
