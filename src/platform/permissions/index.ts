import { requestCameraPermissionsAsync } from 'expo-image-picker';
import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import { AppState, Platform } from 'react-native';

import type { PermissionStatus } from './types';

export type { PermissionStatus } from './types';

export const requestCameraAccess = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted;

const statusOf = ({ granted, canAskAgain }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/**
 * Checks the foreground ("while in use") location permission. On Android, the library also reports "blocked" after the
 * member has closed the prompt without choosing. This returns "denied" for both, and a request tells them apart.
 */
export async function checkLocationAccess(): Promise<PermissionStatus> {
  const status = statusOf(await getForegroundPermissionsAsync());
  return Platform.OS === 'android' && status === 'blocked' ? 'denied' : status;
}

/**
 * iOS closes the prompt when the phone is locked, and the library's request then never settles. So this also settles when
 * the app is active again, after a second in which the response to a prompt that was open until then can arrive.
 */
export const requestLocationAccess = (): Promise<PermissionStatus> =>
  new Promise((resolve, reject) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      setTimeout(() => resolve(checkLocationAccess()), 1000);
    });
    void requestForegroundPermissionsAsync()
      .then(statusOf)
      .then(resolve, reject)
      .finally(() => subscription.remove());
  });
