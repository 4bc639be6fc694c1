import { shareAsync } from 'expo-sharing';
import Share from 'react-native-share';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

/** Documents are named by members and servers: a "#" or "%" in a name would end or change the address. */
const fileAddress = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** Opens the share sheet; a member who closes it has done nothing wrong. */
export const shareFile = ({ path, title, mimeType }: SharedFile): Promise<void> =>
  shareAsync(fileAddress(path), { dialogTitle: title, mimeType });

/** Takes pictures as data addresses. */
export async function shareImages(dataUrls: readonly string[], title?: string): Promise<void> {
  await Share.open({ urls: [...dataUrls], title, failOnCancel: false, useInternalStorage: true });
}
