import { getDocumentAsync } from 'expo-document-picker';
import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
} from 'expo-image-picker';
import { Platform } from 'react-native';

export interface PickedFile {
  name: string;
  uri: string;
  /** In bytes. */
  size?: number;
  /** The MIME type. */
  type?: string;
  /** Web only: the content. */
  file?: Blob;
}

/** Each picker resolves to undefined when it is canceled, and rejects when it fails. */
export type FilePicker = () => Promise<PickedFile | undefined>;

/** The systems' own names for types that have a standard one. */
const standardTypes = new Map([
  ['text/comma-separated-values', 'text/csv'],
  ['text/rtf', 'application/rtf'],
  ['image/x-ms-bmp', 'image/bmp'],
]);

const standardType = (type = '') => standardTypes.get(type) ?? (type || undefined);

function toPhoto({ uri, fileSize, mimeType, file }: ImagePickerAsset, name?: string | null): PickedFile {
  if (!name) throw new Error('The photo has no file name.');
  return { name, uri, size: fileSize, type: standardType(mimeType), file };
}

const pickFile = async (type?: string): ReturnType<FilePicker> => {
  const { assets } = await getDocumentAsync({ type, copyToCacheDirectory: true, base64: false });
  if (!assets?.length) return undefined;
  const [{ name, uri, size, mimeType, file }] = assets;
  return { name, uri, size, type: standardType(mimeType), file };
};

export const pickDocument: FilePicker = () => pickFile();

export const pickPhoto: FilePicker = async () => {
  // In a browser, the image library fails for a photo whose type the browser doesn't know, such as a HEIC file.
  if (Platform.OS === 'web') return pickFile('image/*');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // Makes iOS convert a HEIC photo to JPEG.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return assets?.length ? toPhoto(assets[0], assets[0].fileName) : undefined;
};

export const takePhoto: FilePicker = async () => {
  const { assets } = await launchCameraAsync({ mediaTypes: 'images', cameraType: CameraType.back });
  if (!assets?.length) return undefined;
  // iOS only reports the names of photos that are in the library.
  return toPhoto(assets[0], assets[0].fileName ?? /[^/]+\.\w+$/.exec(assets[0].uri)?.[0]);
};
