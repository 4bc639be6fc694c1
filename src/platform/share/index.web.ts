import { fileNameOf, saveAs, storeBlob } from '@platform/storedFiles/objectUrls';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

async function readFile(url: string, name: string): Promise<File> {
  const content = await (await fetch(url)).blob();
  return new File([content], name, { type: content.type });
}

const save = (file: File): void => saveAs(storeBlob(file, file.name));

/** Uses the Web Share API where available (mostly mobile); otherwise downloads the files. */
async function shareOrSave(files: File[], title?: string): Promise<void> {
  if (!navigator.canShare?.({ files })) return files.forEach(save);
  try {
    await navigator.share({ files, title });
  } catch (error) {
    // Dismissing the share sheet rejects with an AbortError.
    if ((error as Error).name !== 'AbortError') throw error;
  }
}

export const shareFile = async ({ path, title }: SharedFile): Promise<void> =>
  shareOrSave([await readFile(path, fileNameOf(path))], title);

export async function shareImages(dataUrls: readonly string[], title?: string): Promise<void> {
  const files = dataUrls.map((url, index) => readFile(url, `${title ?? 'picture'}-${index + 1}.png`));
  await shareOrSave(await Promise.all(files), title);
}
