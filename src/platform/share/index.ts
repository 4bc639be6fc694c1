import { shareAsync } from 'expo-sharing';
import Share from 'react-native-share';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

/** File names come from members and servers: an unescaped "#" or "%" would break the URL. */
const fileUrl = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Opens the share sheet. Dismissing it is not an error. */
export const shareFile = ({ path, title, mimeType }: SharedFile): Promise<void> =>
  shareAsync(fileUrl(path), { dialogTitle: title, mimeType });

/** Shares images given as data URLs. */
export async function shareImages(dataUrls: readonly string[], title?: string): Promise<void> {
  await Share.open({ urls: [...dataUrls], title, failOnCancel: false, useInternalStorage: true });
}
