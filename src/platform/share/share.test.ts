import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import Share from 'react-native-share';

import { shareFile, shareImages } from '.';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => undefined) }));
jest.mock('react-native-share', () => ({ open: jest.fn() }));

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

it('names the two sides of a card that are shared in the same millisecond', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Date, 'now').mockReturnValue(1);
  await shareImages(['data:image/png;base64,AA==', 'data:image/png;base64,AQ=='], 'ID Card');
  expect(Share.open).toHaveBeenCalledWith(
    expect.objectContaining({
      filenames: ['ID Card-1-1.png', 'ID Card-1-2.png'],
      failOnCancel: false,
      // `releaseFiles` deletes the images there.
      useInternalStorage: true,
    }),
  );
});
