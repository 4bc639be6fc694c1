import { shareAsync } from 'expo-sharing';

import { shareFile } from '.';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => undefined) }));
jest.mock('react-native-share', () => ({}));

it('escapes URL-reserved characters in the file name', async () => {
  await shareFile({ path: '/documents/Bill #2 (50% off?).pdf-47.pdf' });
  const [url] = jest.mocked(shareAsync).mock.calls[0];
  const { pathname, hash, search } = new URL(url);
  expect([decodeURIComponent(pathname), hash, search]).toEqual([
    '/documents/Bill #2 (50% off?).pdf-47.pdf',
    '',
    '',
  ]);
});
