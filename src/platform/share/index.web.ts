import { showAlert } from '@platform/alerts';
import { fileNameOf, saveAs, storeBlob } from '@platform/storedFiles/objectUrls';
import { i18n } from '@resources/i18n';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

async function readFile(url: string, name: string): Promise<File> {
  const content = await (await fetch(url)).blob();
  return new File([content], name, { type: content.type });
}

/** In milliseconds. Of several downloads that start at the same time, WebKit keeps only the last one. */
const timeBetweenDownloads = 300;

async function save(files: File[]): Promise<void> {
  const paths = files.map((file) => storeBlob(file, file.name));
  for (const [index, path] of paths.entries()) {
    if (index > 0) await new Promise((resolve) => setTimeout(resolve, timeBetweenDownloads));
    saveAs(path);
  }
}

/** Browsers open the share sheet only within seconds of a tap. A slow download needs another one. */
const shareOnTap = (title: string, share: () => Promise<void>) =>
  new Promise<void>((resolve, reject) =>
    showAlert({
      title,
      message: i18n.t('components.alert.readyToShare'),
      buttons: [
        { text: i18n.t('components.alert.cancel'), style: 'cancel', onPress: resolve },
        { text: i18n.t('controls.share'), isPreferred: true, onPress: () => share().then(resolve, reject) },
      ],
    }),
  );

/** Uses the Web Share API where available (mostly mobile); otherwise downloads the files. */
async function shareOrSave(files: File[], title = ''): Promise<void> {
  if (!navigator.canShare?.({ files })) return save(files);
  const share = () => navigator.share({ files, title });
  try {
    await share().catch((error: Error) => {
      if (error.name !== 'NotAllowedError') throw error;
      return shareOnTap(title, share);
    });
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
