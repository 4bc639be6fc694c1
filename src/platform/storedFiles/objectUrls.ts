/** Web only. There is no file system, so a file's "path" is an object URL with the file name in its fragment. */

const objectUrls = new Set<string>();

const urlOf = (path: string): string => path.split('#')[0];

export const fileNameOf = (path: string): string => decodeURIComponent(path.split('#')[1] ?? 'document');

export function storeBlob(blob: Blob, fileName: string): string {
  const url = URL.createObjectURL(blob);
  objectUrls.add(url);
  return `${url}#${encodeURIComponent(fileName)}`;
}

export const saveAs = (path: string): void =>
  Object.assign(document.createElement('a'), { href: urlOf(path), download: fileNameOf(path) }).click();

export function releaseObjectUrls(path?: string): void {
  for (const url of path ? [urlOf(path)] : objectUrls) {
    URL.revokeObjectURL(url);
    objectUrls.delete(url);
  }
}
