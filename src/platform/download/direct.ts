import ReactNativeBlobUtil from 'react-native-blob-util';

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

/** In ms. Android sets no time limit once a response has begun, and a change of network can interrupt it silently. */
const stallLimit = 60_000;

function fetchToFile(path: string, { url, method, headers, body }: DownloadRequest) {
  const task = ReactNativeBlobUtil.config({ path }).fetch(method as Method, url, headers, body);
  const startTimer = () => setTimeout(() => task.cancel(), stallLimit);
  let timer = startTimer();
  task.progress(() => {
    clearTimeout(timer);
    timer = startTimer();
  });
  return task.finally(() => clearTimeout(timer));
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
