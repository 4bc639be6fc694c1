import ReactNativeBlobUtil from 'react-native-blob-util';

import { reportError } from '@platform/monitoringClient';

import { downloadDirectly } from './direct';
import type { DownloadedFile, DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

const { android, fs } = ReactNativeBlobUtil;

/**
 * DownloadManager only lists the finished file. Given the request itself, it would wait for a connection without a
 * limit, and hide the HTTP status of a failure.
 */
async function listInDownloads(path: string, fileName: string): Promise<void> {
  const texts = { title: fileName, description: fileName };
  try {
    await android.addCompleteDownload({ ...texts, mime: 'application/pdf', path, showNotification: true });
  } catch (error) {
    reportError(`Listing a download failed: ${String(error)}`, -1);
  }
}

export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  if (!request.usesDownloadManager) return downloadDirectly(request);
  // DownloadManager takes no files from the app's private storage.
  const file = await downloadDirectly(request, fs.dirs.DownloadDir);
  if (file.path) await listInDownloads(file.path, request.fileName);
  return file;
}
