import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import Share from 'react-native-share';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

/** File names come from members and servers: an unescaped "#" or "%" would break the URL. */
const fileUrl = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Opens the share sheet. Dismissing it is not an error. */
export const shareFile = ({ path, title, mimeType }: SharedFile): Promise<void> =>
  shareAsync(fileUrl(path), { dialogTitle: title, mimeType });

/**
 * Android shares images as files, and would name each by the millisecond in which it is written. The time stays in
 * the names, because another app may still be reading the images shared before. iOS shares images without a file.
 */
const fileNames = (count: number, title = 'picture'): string[] | undefined => {
  if (Platform.OS !== 'android') return undefined;
  const time = Date.now();
  return Array.from({ length: count }, (_, index) => `${title}-${time}-${index + 1}.png`);
};

/** Shares PNG images given as data URLs. */
export async function shareImages(dataUrls: readonly string[], title?: string): Promise<void> {
  await Share.open({
    urls: [...dataUrls],
    filenames: fileNames(dataUrls.length, title),
    title,
    failOnCancel: false,
    useInternalStorage: true,
  });
}
