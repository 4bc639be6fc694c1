import type { SharedFile } from './types';

export type { SharedFile } from './types';

/** The download service writes the file's name behind its address. */
const nameOf = (path: string): string => decodeURIComponent(path.split('#')[1] ?? 'document');

async function readFile(address: string, name: string): Promise<File> {
  const content = await (await fetch(address)).blob();
  return new File([content], name, { type: content.type });
}

function save(file: File): void {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: file.name }).click();
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}

/** Phones' browsers have a share sheet; elsewhere sharing means saving the files. */
async function shareOrSave(files: File[], title?: string): Promise<void> {
  if (!navigator.canShare?.({ files })) return files.forEach(save);
  try {
    await navigator.share({ files, title });
  } catch (error) {
    // The browser reports a sheet that was closed as a failure.
    if ((error as Error).name !== 'AbortError') throw error;
  }
}

export const shareFile = async ({ path, title }: SharedFile): Promise<void> =>
  shareOrSave([await readFile(path, nameOf(path))], title);

export async function shareImages(dataUrls: readonly string[], title?: string): Promise<void> {
  const files = dataUrls.map((address, index) => readFile(address, `${title ?? 'picture'}-${index + 1}.png`));
  await shareOrSave(await Promise.all(files), title);
}
