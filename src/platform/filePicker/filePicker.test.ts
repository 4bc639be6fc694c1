import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { pickDocument, pickPhoto, takePhoto } from '.';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));

const unnamed = { uri: 'file:///cache/A1.jpg', fileName: null, mimeType: 'image/jpeg', width: 1, height: 1 };

it('asks iOS for a compatible photo, and fails if it has no name', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [unnamed] });
  await expect(pickPhoto()).rejects.toThrow('no file name');
  expect(launchImageLibraryAsync).toHaveBeenCalledWith(
    expect.objectContaining({ preferredAssetRepresentationMode: 'compatible' }),
  );
});

it("names an iPhone's camera photo after its file", async () => {
  jest.mocked(launchCameraAsync).mockResolvedValue({ canceled: false, assets: [unnamed] });
  await expect(takePhoto()).resolves.toMatchObject({ name: 'A1.jpg', type: 'image/jpeg' });
});

it("gives Android's CSV files their standard type, and nothing when canceled", async () => {
  const csv = {
    name: 'a.csv',
    uri: 'file:///a.csv',
    mimeType: 'text/comma-separated-values',
    lastModified: 0,
  };
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: false, assets: [csv] });
  await expect(pickDocument()).resolves.toMatchObject({ type: 'text/csv' });
  expect(getDocumentAsync).toHaveBeenCalledWith(expect.objectContaining({ copyToCacheDirectory: true }));
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(pickDocument()).resolves.toBeUndefined();
});
