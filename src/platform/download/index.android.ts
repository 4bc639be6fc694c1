import ReactNativeBlobUtil from 'react-native-blob-util';

import { downloadDirectly, keepIfAccepted } from './direct';
import type { DownloadedFile, DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

/** DownloadManager runs outside the app and can only write to the Downloads directory. */
async function downloadByManager(request: DownloadRequest): Promise<DownloadedFile> {
  const { url, headers, fileName } = request;
  const path = `${ReactNativeBlobUtil.fs.dirs.DownloadDir}/${fileName}`;
  await ReactNativeBlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title: fileName,
      mime: 'application/pdf',
      path,
    },
  }).fetch('GET', url, headers);
  return { status: 200, path: await keepIfAccepted(path, request) };
}

export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  if (!request.usesDownloadManager || request.method !== 'GET') return downloadDirectly(request);
  try {
    return await downloadByManager(request);
  } catch {
    // DownloadManager may be disabled and gives no failure reason; retry directly to get the HTTP status.
    return downloadDirectly(request);
  }
}
