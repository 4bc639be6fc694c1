import { File } from 'expo-file-system';
import { Platform } from 'react-native';

import { viewFile } from '.';

const mockPreview = jest.fn(async () => undefined);
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ preview: mockPreview })) }));

it.each([
  ['android', '/documents/bill #2 100%.pdf', 'file:///documents/bill%20%232%20100%25.pdf'],
  ['ios', 'file:///cache/a%20b.pdf', 'file:///cache/a%20b.pdf'],
] as const)('previews a file by its URI on %s', async (os, path, uri) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockPreview.mockClear();
  const opening = viewFile(path, 'bill.pdf', 'application/pdf');
  // iOS waits until a modal has closed.
  expect(mockPreview).toHaveBeenCalledTimes(os === 'ios' ? 0 : 1);
  await opening;
  expect(File).toHaveBeenLastCalledWith(uri);
  expect(mockPreview).toHaveBeenLastCalledWith({ title: 'bill.pdf', mimeType: 'application/pdf' });
});
