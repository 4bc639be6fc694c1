import { File } from 'expo-file-system';
import { Platform } from 'react-native';

/** On iOS a modal that is still closing, such as "Loading", would take the viewer down with it. */
const modalClosingTime = 400;

/** A download is a plain path, a picked file a URI. */
const toUri = (path: string) =>
  path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : path;

/**
 * Resolves when the system's viewer has opened. Rejects if no app can show the file. Without a MIME type, Android
 * guesses one from the path, and fails if that has a space or an accent.
 */
export async function viewFile(path: string, name: string, mimeType?: string): Promise<void> {
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, modalClosingTime));
  await new File(toUri(path)).preview({ title: name, mimeType });
}
