import { storeBlob } from '@platform/storedFiles/objectUrls';

import { startStallTimer } from './stallTimer';
import { headLength, type DownloadedFile, type DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

async function readBlob({ body, headers }: Response, onData: () => void): Promise<Blob> {
  const reader = body!.getReader();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    onData();
    parts.push(part.value);
  }
  return new Blob(parts, { type: headers.get('Content-Type') ?? '' });
}

/** Holds the file in memory; `saveDownload` writes it to disk. */
export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  const { url, method, headers, body, fileName, accepts } = request;
  const controller = new AbortController();
  const timer = startStallTimer(() => controller.abort());
  try {
    const response = await fetch(url, {
      method,
      headers,
      body,
      signal: controller.signal,
      // The next member's document may have the same URL.
      cache: 'no-store',
    });
    const { status } = response;
    if (status !== 200) return { status };
    const blob = await readBlob(response, timer.restart);
    const isAccepted = accepts(await blob.slice(0, headLength).text());
    return { status, path: isAccepted ? storeBlob(blob, fileName) : undefined };
  } finally {
    timer.stop();
  }
}
