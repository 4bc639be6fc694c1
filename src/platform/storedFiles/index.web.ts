import { releaseObjectUrls, saveAs } from './objectUrls';

const saved = new Set<string>();

/** Saves a download to disk, once however often it is shown. */
export function saveDownload(path: string): void {
  if (saved.has(path)) return;
  saved.add(path);
  saveAs(path);
}

/** Revokes one download's object URL, or all of them. */
export async function releaseFiles(path?: string): Promise<void> {
  releaseObjectUrls(path);
  if (!path) saved.clear();
}
