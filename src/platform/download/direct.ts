import ReactNativeBlobUtil from 'react-native-blob-util';

import { releaseFiles } from '@platform/storedFiles';

import { startStallTimer } from './stallTimer';
import { headLength, type DownloadedFile, type DownloadRequest } from './types';

type Method = Parameters<typeof ReactNativeBlobUtil.fetch>[0];

const { fs } = ReactNativeBlobUtil;

/** Error pages are small. A larger file is accepted without reading it into memory. */
const maxCheckedSize = 500_000;

async function isAccepted(path: string, { accepts }: DownloadRequest): Promise<boolean> {
  // An empty response may leave no file at all.
  if (!(await fs.exists(path))) return false;
  if (Number((await fs.stat(path)).size) > maxCheckedSize) return true;
  const base64: string = await fs.readFile(path, 'base64');
  return accepts(atob(base64.slice(0, (headLength / 3) * 4)));
}

function fetchToFile(path: string, { url, method, headers, body }: DownloadRequest) {
  const task = ReactNativeBlobUtil.config({ path }).fetch(method as Method, url, headers, body);
  const timer = startStallTimer(() => task.cancel());
  task.progress(timer.restart);
  return task.finally(timer.stop);
}

/** Saves the response to the folder. Unless it succeeds, an earlier download of the same name stays. */
export async function downloadDirectly(
  request: DownloadRequest,
  folder = fs.dirs.DocumentDir,
): Promise<DownloadedFile> {
  const path = `${folder}/${request.fileName}`;
  // The native module writes every response to the file, and leaves what it has written when it is interrupted.
  const part = `${path}.part`;
  try {
    const { status } = (await fetchToFile(part, request)).info();
    if (status !== 200 || !(await isAccepted(part, request))) return { status };
    // On iOS, `mv` doesn't replace a file.
    await releaseFiles(path);
    await fs.mv(part, path);
    return { status, path };
  } finally {
    await releaseFiles(part);
  }
}
