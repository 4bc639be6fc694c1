import { requestCameraPermissionsAsync } from 'expo-image-picker';
import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import { Platform } from 'react-native';

import type { PermissionStatus } from './types';

export type { PermissionStatus } from './types';

export const requestCameraAccess = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted;

const statusOf = ({ granted, canAskAgain }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/**
 * Checks the foreground ("while in use") location permission. On Android, only a request can tell whether it is blocked:
 * the library also stores that when the member closes the prompt without choosing.
 */
export async function checkLocationAccess(): Promise<PermissionStatus> {
  const status = statusOf(await getForegroundPermissionsAsync());
  return Platform.OS === 'android' && status === 'blocked' ? 'denied' : status;
}

export const requestLocationAccess = async (): Promise<PermissionStatus> =>
  statusOf(await requestForegroundPermissionsAsync());
