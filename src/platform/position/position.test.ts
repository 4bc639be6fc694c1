import { getLastKnownPositionAsync } from 'expo-location';

import { readPosition } from '.';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: jest.fn(async () => null),
  getCurrentPositionAsync: () => new Promise(() => undefined),
}));

it('takes no old position, and rejects if the device finds no new one in time', async () => {
  await expect(readPosition({ maximumAge: 5, timeout: 10 })).rejects.toThrow('not found in time');
  expect(getLastKnownPositionAsync).toHaveBeenCalledWith({ maxAge: 5 });
});
