import ReactNativeBlobUtil from 'react-native-blob-util';

import { downloadDirectly } from './direct';

let mockContent = '';

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: () => ({ fetch: async () => ({ info: () => ({ status: 200 }) }) }),
    fs: {
      dirs: { DocumentDir: '/documents' },
      exists: async () => true,
      stat: async () => ({ size: mockContent.length }),
      readFile: async () => Buffer.from(mockContent).toString('base64'),
      unlink: jest.fn(),
    },
  },
}));

it.each([
  [`%PDF-1.4${' '.repeat(1000)}`, '/documents/a.pdf', 0],
  ['<html>', undefined, 1],
])('keeps a file only if its first bytes are accepted (%#)', async (content, path, deletions) => {
  mockContent = content;
  const accepts = (head: string) => head.startsWith('%PDF');
  const request = { url: '', method: 'GET', headers: {}, fileName: 'a.pdf', usesDownloadManager: false };
  await expect(downloadDirectly({ ...request, accepts })).resolves.toEqual({ status: 200, path });
  expect(ReactNativeBlobUtil.fs.unlink).toHaveBeenCalledTimes(deletions);
});
