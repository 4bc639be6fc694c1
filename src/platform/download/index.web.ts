import type { DownloadedFile, DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

const objectUrls = new Map<string, string>();

/** There is no file system on web: keep the file as an object URL, with its name in the fragment. */
export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  const { url, method, headers, body, fileName } = request;
  const response = await fetch(url, { method, headers, body });
  if (response.status !== 200) return { status: response.status, path: '' };
  const file = URL.createObjectURL(await response.blob());
  const earlier = objectUrls.get(fileName);
  if (earlier) URL.revokeObjectURL(earlier);
  objectUrls.set(fileName, file);
  return { status: 200, path: `${file}#${encodeURIComponent(fileName)}` };
}
