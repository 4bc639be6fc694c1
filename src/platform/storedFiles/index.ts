import ReactNativeBlobUtil from 'react-native-blob-util';

import { cacheFolders, documentsFolder, managerFolder } from './folders';

/** Makes sure that the member has a downloaded file on the device. On native the download already wrote it. */
export const saveDownload = (_path: string): void => undefined;

/** `unlink` is recursive. On Android it rejects if there is nothing to delete. */
async function remove(path: string): Promise<void> {
  const { fs } = ReactNativeBlobUtil;
  if (await fs.exists(path)) await fs.unlink(path);
}

/** Deletes one download, or all downloads and picked files, including those of earlier runs of the app. */
export async function releaseFiles(path?: string): Promise<void> {
  await Promise.all((path ? [path] : [documentsFolder, managerFolder, ...cacheFolders]).map(remove));
}
