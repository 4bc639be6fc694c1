import type { DownloadedFile, DownloadRequest } from './types';

export type { DownloadedFile, DownloadRequest } from './types';

const addresses = new Map<string, string>();

/** A page has no folder to write to: the file stays in memory, under an address that ends with its name. */
export async function downloadDocument(request: DownloadRequest): Promise<DownloadedFile> {
  const { address, method, headers, body, fileName } = request;
  const answer = await fetch(address, { method, headers, body });
  if (answer.status !== 200) return { status: answer.status, path: '' };
  const file = URL.createObjectURL(await answer.blob());
  const earlier = addresses.get(fileName);
  if (earlier) URL.revokeObjectURL(earlier);
  addresses.set(fileName, file);
  return { status: 200, path: `${file}#${encodeURIComponent(fileName)}` };
}
