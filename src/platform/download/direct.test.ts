import ReactNativeBlobUtil from 'react-native-blob-util';

import { downloadDirectly } from './direct';
import { downloadDocument as downloadOnAndroid } from './index.android';
import { downloadDocument as downloadInBrowser } from './index.web';

const mockDownload = { content: '', isStalled: false, status: 200, onProgress: () => {} };
const mockFiles = new Set<string>();

jest.unmock('@platform/storedFiles');
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: ({ path }: { path: string }) => ({
      fetch() {
        mockFiles.add(path);
        const { promise, resolve, reject } = Promise.withResolvers<unknown>();
        if (!mockDownload.isStalled) {
          resolve({ info: () => ({ status: mockDownload.status }) });
        }
        return Object.assign(promise, {
          progress: (listener: () => void) => (mockDownload.onProgress = listener),
          cancel: () => reject(new Error('canceled')),
        });
      },
    }),
    fs: {
      dirs: { DocumentDir: '/documents', DownloadDir: '/downloads' },
      exists: async (path: string) => mockFiles.has(path),
      stat: async () => ({ size: mockDownload.content.length }),
      readFile: async () => Buffer.from(mockDownload.content).toString('base64'),
      unlink: async (path: string) => void mockFiles.delete(path),
      mv: async (path: string, to: string) => {
        if (mockFiles.has(to)) throw new Error(`${to} exists`);
        await new Promise(setImmediate);
        if (mockFiles.delete(path)) mockFiles.add(to);
      },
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
  mockFiles.clear();
  Object.assign(mockDownload, { content: '%PDF-1.4', isStalled: false, status: 200 });
});

it.each([
  [`%PDF-1.4${' '.repeat(1000)}`, '/documents/a.pdf'],
  ['<html>', undefined],
])('keeps a file only if its first bytes are accepted (%#)', async (content, path) => {
  mockDownload.content = content;
  await expect(downloadDirectly(request)).resolves.toEqual({ status: 200, path });
  expect([...mockFiles]).toEqual(path ? [path] : []);
});

it('replaces an earlier download only after a success', async () => {
  await downloadDirectly(request);
  for (const status of [500, 200]) {
    mockDownload.status = status;
    await downloadDirectly(request);
    expect([...mockFiles]).toEqual(['/documents/a.pdf']);
  }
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
  ['iOS', downloadDirectly],
  ['Android', downloadOnAndroid],
  ['the web', downloadInBrowser],
])(
  'fails on %s when no data has arrived for a minute, and keeps only an earlier download',
  async (_, download) => {
    const earlier = '/documents/a.pdf';
    mockFiles.add(earlier);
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
    expect([...mockFiles]).toEqual([earlier]);
    jest.useRealTimers();
  },
);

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
