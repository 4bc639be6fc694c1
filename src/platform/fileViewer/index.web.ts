import { saveAs } from '@platform/storedFiles/objectUrls';

/** Saves the file. Opening it in a tab would run an HTML or SVG file's scripts in the app's origin. */
export async function viewFile(path: string, name: string): Promise<void> {
  saveAs(`${path.split('#')[0]}#${encodeURIComponent(name)}`);
}
