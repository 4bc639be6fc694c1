import WalletManager from 'react-native-wallet-manager';

import { WalletModule } from './index.ios';

const mockFile = { uri: 'file:///cache/pass', exists: true, write: jest.fn(), delete: jest.fn() };

jest.mock('react-native-wallet-manager', () => ({ addPassFromUrl: jest.fn() }));
jest.mock('expo-file-system', () => ({ Paths: {}, File: jest.fn(() => mockFile) }));

it.each([
  ['USER_CANCELLED', 'fulfilled'],
  ['PASS_ALREADY_EXISTS', 'fulfilled'],
  ['INVALID_PASS', 'rejected'],
])('after %s it is %s, and leaves no file behind', async (code, status) => {
  mockFile.delete.mockClear();
  jest.mocked(WalletManager.addPassFromUrl).mockRejectedValueOnce({ code });
  const [result] = await Promise.allSettled([WalletModule?.addPassToWallet(Uint8Array.of(1, 2).buffer)]);
  expect(result.status).toBe(status);
  expect(mockFile.write).toHaveBeenLastCalledWith(Uint8Array.of(1, 2));
  expect(WalletManager.addPassFromUrl).toHaveBeenLastCalledWith(mockFile.uri);
  expect(mockFile.delete).toHaveBeenCalledTimes(1);
});

it('is not offered on an iPad', () => {
  jest.resetModules();
  const { Platform } = jest.requireActual('react-native');
  jest.spyOn(Platform, 'isPad', 'get').mockReturnValue(true);
  expect(jest.requireActual('./index.ios')).toEqual({ WalletModule: undefined });
});
