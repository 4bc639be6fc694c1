import ReactNativeBlobUtil from 'react-native-blob-util';

import type { DownloadedFile, DownloadRequest } from './types';

type Method = Parameters<typeof ReactNativeBlobUtil.fetch>[0];

/** Writes the answer to the document folder; what came instead of the document is deleted again. */
export async function downloadDirectly(request: DownloadRequest): Promise<DownloadedFile> {
  const { address, method, headers, body, fileName } = request;
  const path = `${ReactNativeBlobUtil.fs.dirs.DocumentDir}/${fileName}`;
  const answer = await ReactNativeBlobUtil.config({ path }).fetch(method as Method, address, headers, body);
  const { status } = answer.info();
  if (status !== 200) await answer.flush();
  return { status, path };
}
