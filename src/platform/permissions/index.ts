import { requestCameraPermissionsAsync } from 'expo-image-picker';
import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';

import type { PermissionStatus } from './types';

export type { PermissionStatus } from './types';

export const requestCameraAccess = async (): Promise<boolean> =>
  (await requestCameraPermissionsAsync()).granted;

const statusOf = ({ granted, canAskAgain }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** Checks the foreground ("while in use") location permission. */
export const checkLocationAccess = async (): Promise<PermissionStatus> =>
  statusOf(await getForegroundPermissionsAsync());

export const requestLocationAccess = async (): Promise<PermissionStatus> =>
  statusOf(await requestForegroundPermissionsAsync());
