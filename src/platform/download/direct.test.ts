import ReactNativeBlobUtil from 'react-native-blob-util';

import { releaseFiles } from '@platform/storedFiles';

import { downloadDirectly } from './direct';
import { downloadDocument as downloadOnAndroid } from './index.android';
import { downloadDocument as downloadInBrowser } from './index.web';

const mockDownload = { content: '', isStalled: false, status: 200, onProgress: () => {} };

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: () => ({
      fetch() {
        const { promise, resolve, reject } = Promise.withResolvers<unknown>();
        if (!mockDownload.isStalled) {
          resolve({ info: () => ({ status: mockDownload.status }), flush: async () => {} });
        }
        return Object.assign(promise, {
          progress: (listener: () => void) => (mockDownload.onProgress = listener),
          cancel: () => reject(new Error('canceled')),
        });
      },
    }),
    fs: {
      dirs: { DocumentDir: '/documents', DownloadDir: '/downloads' },
      exists: async () => true,
      stat: async () => ({ size: mockDownload.content.length }),
      readFile: async () => Buffer.from(mockDownload.content).toString('base64'),
      unlink: jest.fn(),
    },
    android: { addCompleteDownload: jest.fn(async () => {}) },
  },
}));

const request = {
  url: '',
  method: 'GET',
  headers: {},
  fileName: 'a.pdf',
  usesDownloadManager: false,
  accepts: (head: string) => head.startsWith('%PDF'),
};

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(mockDownload, { content: '%PDF-1.4', isStalled: false, status: 200 });
});

it.each([
  [`%PDF-1.4${' '.repeat(1000)}`, '/documents/a.pdf', 0],
  ['<html>', undefined, 1],
])('keeps a file only if its first bytes are accepted (%#)', async (content, path, deletions) => {
  mockDownload.content = content;
  await expect(downloadDirectly(request)).resolves.toEqual({ status: 200, path });
  expect(ReactNativeBlobUtil.fs.unlink).toHaveBeenCalledTimes(deletions);
});

/** Like the browser's `fetch`: aborting it interrupts the response, too. */
function fetchSlowly(_url: unknown, { signal }: RequestInit) {
  const body = new ReadableStream({
    start(controller) {
      mockDownload.onProgress = () => controller.enqueue(new Uint8Array(10));
      signal!.addEventListener('abort', () => controller.error(new Error('canceled')));
    },
  });
  return Promise.resolve(new Response(body));
}

it.each([
  ['iOS', downloadDirectly, ['/documents/a.pdf']],
  ['Android', downloadOnAndroid, ['/documents/a.pdf']],
  ['the web', downloadInBrowser, []],
])('fails on %s when no data has arrived for a minute, and keeps no part', async (_, download, deleted) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetchSlowly as typeof fetch);
  mockDownload.isStalled = true;
  const failure = jest.fn();
  download(request).catch(failure);
  await jest.advanceTimersByTimeAsync(59_000);
  mockDownload.onProgress();
  await jest.advanceTimersByTimeAsync(59_000);
  expect(failure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(failure).toHaveBeenCalledWith(new Error('canceled'));
  expect(jest.mocked(releaseFiles).mock.calls.flat()).toEqual(deleted);
  jest.useRealTimers();
});

it('lists a document in Android’s downloads only once it is there, and keeps it if that fails', async () => {
  const list = jest.mocked(ReactNativeBlobUtil.android.addCompleteDownload);
  const listed = { ...request, usesDownloadManager: true };
  mockDownload.status = 401;
  await expect(downloadOnAndroid(listed)).resolves.toEqual({ status: 401 });
  expect(list).not.toHaveBeenCalled();

  mockDownload.status = 200;
  list.mockRejectedValueOnce(new Error('disabled'));
  await expect(downloadOnAndroid(listed)).resolves.toEqual({ status: 200, path: '/downloads/a.pdf' });
  expect(list).toHaveBeenCalledWith(expect.objectContaining({ title: 'a.pdf', path: '/downloads/a.pdf' }));
});
