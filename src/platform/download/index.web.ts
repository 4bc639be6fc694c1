import { storeBlob } from '@platform/storedFiles/objectUrls';

import { headLength, type DownloadedFile, type DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

/** Holds the file in memory; `saveDownload` writes it to disk. */
export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  const { url, method, headers, body, fileName, accepts } = request;
  const response = await fetch(url, { method, headers, body });
  const { status } = response;
  if (status !== 200) return { status };
  const blob = await response.blob();
  const isAccepted = accepts(await blob.slice(0, headLength).text());
  return { status, path: isAccepted ? storeBlob(blob, fileName) : undefined };
}
