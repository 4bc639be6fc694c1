import { downloadDirectly } from '@platform/download/direct';
import { downloadDocument as downloadOnAndroid } from '@platform/download/index.android';

import { releaseFiles } from '.';

const mockFiles = new Set<string>();

jest.unmock('@platform/storedFiles');
jest.mock('react-native-blob-util', () => {
  const filesAt = (path: string) => [...mockFiles].filter((file) => `${file}/`.startsWith(`${path}/`));
  return {
    __esModule: true,
    default: {
      config: ({ path }: { path: string }) => ({
        fetch() {
          mockFiles.add(path);
          return Object.assign(Promise.resolve({ info: () => ({ status: 200 }) }), { progress: () => {} });
        },
      }),
      android: { addCompleteDownload: async () => {} },
      fs: {
        dirs: { DocumentDir: '/documents', DownloadDir: '/downloads', CacheDir: '/cache' },
        exists: async (path: string) => filesAt(path).length > 0,
        mv: async (path: string, to: string) => void (mockFiles.delete(path) && mockFiles.add(to)),
        stat: async () => ({ size: 1_000_000 }),
        async unlink(path: string) {
          if (filesAt(path).length === 0) throw new Error(`Failed to delete '${path}'`);
          filesAt(path).forEach((file) => mockFiles.delete(file));
        },
      },
    },
  };
});

const request = (fileName: string, usesDownloadManager: boolean) => ({
  url: '',
  method: 'GET',
  headers: {},
  fileName,
  usesDownloadManager,
  accepts: () => true,
});

beforeEach(() => mockFiles.clear());

describe.each([
  ['iOS', downloadDirectly],
  ['Android', downloadOnAndroid],
])('on %s', (_, download) => {
  it('deletes cached attachments and shared images, and keeps downloads', async () => {
    const others = ['/documents/settings.json', '/cache/fonts/OpenSans.ttf'];
    const cached = ['/cache/DocumentPicker/1.pdf', '/cache/ImagePicker/2.jpg', '/cache/Download/3.png'];
    [...others, ...cached].forEach((file) => mockFiles.add(file));
    const eob = await download(request('eob.pdf', false));
    const idCard = await download(request('id-card.pdf', true));
    expect(mockFiles.size).toBe(7);

    await releaseFiles();
    expect([...mockFiles]).toEqual([...others, eob.path, idCard.path]);
    await expect(releaseFiles()).resolves.toBeUndefined();
  });

  it('deletes a single download', async () => {
    const kept = await download(request('eob.pdf', false));
    const late = await download(request('id-card.pdf', true));
    await releaseFiles(late.path);
    expect([...mockFiles]).toEqual([kept.path]);
  });
});
