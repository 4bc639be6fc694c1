import ReactNativeBlobUtil from 'react-native-blob-util';

import { downloadDirectly } from './direct';
import type { DownloadedFile, DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

/** The manager runs outside the application and reaches only the folder for downloads. */
async function downloadByManager({ address, headers, fileName }: DownloadRequest): Promise<DownloadedFile> {
  const path = `${ReactNativeBlobUtil.fs.dirs.DownloadDir}/${fileName}`;
  await ReactNativeBlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title: fileName,
      mime: 'application/pdf',
      path,
    },
  }).fetch('GET', address, headers);
  return { status: 200, path };
}

export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  if (!request.usesDownloadManager || request.method !== 'GET') return downloadDirectly(request);
  try {
    return await downloadByManager(request);
  } catch {
    // The manager doesn't say why it failed, or is switched off; the server's own answer tells.
    return downloadDirectly(request);
  }
}
