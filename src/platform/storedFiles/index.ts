import ReactNativeBlobUtil from 'react-native-blob-util';

/** Where expo-document-picker and expo-image-picker copy attachments, and react-native-share writes images. */
const cacheFolders = ['DocumentPicker', 'ImagePicker', 'Download'];

/** Makes sure that the member has a downloaded file on the device. On native the download already wrote it. */
export const saveDownload = (_path: string): void => undefined;

/** `unlink` is recursive. On Android it rejects if there is nothing to delete. */
async function remove(path: string): Promise<void> {
  const { fs } = ReactNativeBlobUtil;
  if (await fs.exists(path)) await fs.unlink(path);
}

/**
 * Deletes one download or, without a path, the cached attachments and shared images, including those of earlier runs
 * of the app. Finished downloads belong to the member and stay.
 */
export async function releaseFiles(path?: string): Promise<void> {
  const { CacheDir } = ReactNativeBlobUtil.fs.dirs;
  await Promise.all((path ? [path] : cacheFolders.map((name) => `${CacheDir}/${name}`)).map(remove));
}
