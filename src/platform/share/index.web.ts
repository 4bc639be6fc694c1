import { showAlert } from '@platform/alerts';
import { fileNameOf, saveAs, storeBlob } from '@platform/storedFiles/objectUrls';
import { i18n } from '@resources/i18n';

import type { SharedFile } from './types';

export type { SharedFile } from './types';

async function readFile(url: string, name: string): Promise<File> {
  const content = await (await fetch(url)).blob();
  return new File([content], name, { type: content.type });
}

/** Renders the images below each other. */
async function join(files: File[], name: string): Promise<File> {
  const images = await Promise.all(files.map((file) => createImageBitmap(file)));
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(...images.map(({ width }) => width));
  canvas.height = images.reduce((sum, { height }) => sum + height, 0);
  let top = 0;
  for (const image of images) {
    canvas.getContext('2d')!.drawImage(image, 0, top);
    top += image.height;
  }
  return readFile(canvas.toDataURL(), name);
}

/** To protect members from tracking, some browsers and extensions return noise for the content of a canvas. */
function canReadCanvas(): boolean {
  try {
    const context = document.createElement('canvas').getContext('2d')!;
    context.fillRect(0, 0, 8, 8);
    const { data } = context.getImageData(0, 0, 8, 8);
    // Opaque black. Some browsers change the values only slightly, which nobody sees.
    return data.every((value, index) => (index % 4 === 3 ? value > 200 : value < 50));
  } catch {
    return false;
  }
}

/**
 * Saves a single file if it can. Browsers ask before a page saves a second one, and "Block" also blocks its later
 * downloads.
 */
async function save(files: File[], title: string): Promise<void> {
  const saved = files.length > 1 && canReadCanvas() ? [await join(files, `${title}.png`)] : files;
  for (const file of saved) saveAs(storeBlob(file, file.name));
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
  if (!navigator.canShare?.({ files })) return save(files, title);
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

export async function shareImages(dataUrls: readonly string[], title = 'picture'): Promise<void> {
  const files = dataUrls.map((url, index) => readFile(url, `${title}-${index + 1}.png`));
  await shareOrSave(await Promise.all(files), title);
}
