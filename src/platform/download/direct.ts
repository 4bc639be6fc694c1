import ReactNativeBlobUtil from 'react-native-blob-util';

import { releaseFiles } from '@platform/storedFiles';

import { startStallTimer } from './stallTimer';
import { headLength, type DownloadedFile, type DownloadRequest } from './types';

type Method = Parameters<typeof ReactNativeBlobUtil.fetch>[0];

const { fs } = ReactNativeBlobUtil;

/** Error pages are small. A larger file is accepted without reading it into memory. */
const maxCheckedSize = 500_000;

/** Returns the path of a downloaded file, or deletes the file if its content is rejected. */
async function keepIfAccepted(path: string, { accepts }: DownloadRequest): Promise<string | undefined> {
  // An empty response may leave no file at all.
  if (!(await fs.exists(path))) return undefined;
  if (Number((await fs.stat(path)).size) > maxCheckedSize) return path;
  const base64: string = await fs.readFile(path, 'base64');
  if (accepts(atob(base64.slice(0, (headLength / 3) * 4)))) return path;
  await fs.unlink(path);
  return undefined;
}

async function fetchToFile(path: string, { url, method, headers, body }: DownloadRequest) {
  const task = ReactNativeBlobUtil.config({ path }).fetch(method as Method, url, headers, body);
  const timer = startStallTimer(() => task.cancel());
  task.progress(timer.restart);
  try {
    return await task;
  } catch (failure) {
    // The native module leaves what it has written so far.
    await releaseFiles(path);
    throw failure;
  } finally {
    timer.stop();
  }
}

/** Saves the response to the folder, and deletes it again unless the status is 200. */
export async function downloadDirectly(
  request: DownloadRequest,
  folder = fs.dirs.DocumentDir,
): Promise<DownloadedFile> {
  const path = `${folder}/${request.fileName}`;
  const response = await fetchToFile(path, request);
  const { status } = response.info();
  if (status === 200) return { status, path: await keepIfAccepted(path, request) };
  await response.flush();
  return { status };
}
