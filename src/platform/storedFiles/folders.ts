import ReactNativeBlobUtil from 'react-native-blob-util';

const { dirs } = ReactNativeBlobUtil.fs;

/** Downloads get a folder of their own, so that it can be deleted without touching other libraries' files. */
export const documentsFolder = `${dirs.DocumentDir}/member-documents`;

/** Android only: DownloadManager runs outside the app and can't write to the documents directory. */
export const managerFolder = `${dirs.DownloadDir}/member-documents`;

/** Where expo-document-picker and expo-image-picker copy attachments, and react-native-share writes images. */
export const cacheFolders = ['DocumentPicker', 'ImagePicker', 'Download'].map(
  (name) => `${dirs.CacheDir}/${name}`,
);
