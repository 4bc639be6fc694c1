import { readPosition } from '.';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: () => new Promise(() => undefined),
}));

it('rejects if the device finds no position in time', async () => {
  await expect(readPosition({ maximumAge: 0, timeout: 10 })).rejects.toThrow('not found in time');
});
