import ReactNativeBlobUtil from 'react-native-blob-util';

import type { DownloadedFile, DownloadRequest } from './types';

type Method = Parameters<typeof ReactNativeBlobUtil.fetch>[0];

/** Saves the response to the documents directory, and deletes it again unless the status is 200. */
export async function downloadDirectly(request: DownloadRequest): Promise<DownloadedFile> {
  const { url, method, headers, body, fileName } = request;
  const path = `${ReactNativeBlobUtil.fs.dirs.DocumentDir}/${fileName}`;
  const response = await ReactNativeBlobUtil.config({ path }).fetch(method as Method, url, headers, body);
  const { status } = response.info();
  if (status !== 200) await response.flush();
  return { status, path };
}
