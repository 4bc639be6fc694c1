import { shareAsync } from 'expo-sharing';

import { shareFile } from '.';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => undefined) }));
jest.mock('react-native-share', () => ({}));

it('finds a file whose name would end or change an address', async () => {
  await shareFile({ path: '/documents/Bill #2 (50% off?).pdf-47.pdf' });
  const [address] = jest.mocked(shareAsync).mock.calls[0];
  const { pathname, hash, search } = new URL(address);
  expect([decodeURIComponent(pathname), hash, search]).toEqual([
    '/documents/Bill #2 (50% off?).pdf-47.pdf',
    '',
    '',
  ]);
});
