/** @jest-environment jsdom */
import { saveAs } from '@platform/storedFiles/objectUrls';

import { shareImages } from './index.web';

jest.mock('@platform/storedFiles/objectUrls', () => ({
  saveAs: jest.fn(),
  storeBlob: (_: Blob, name: string) => name,
}));

it('downloads the images one after the other where nothing can be shared', async () => {
  globalThis.fetch = jest.fn(async () => ({ blob: async () => new Blob() }) as Response);
  const times: number[] = [];
  jest.mocked(saveAs).mockImplementation(() => void times.push(Date.now()));
  await shareImages(['data:front', 'data:back'], 'ID Card');
  expect(jest.mocked(saveAs).mock.calls).toEqual([['ID Card-1.png'], ['ID Card-2.png']]);
  expect(times[1] - times[0]).toBeGreaterThan(250);
});
