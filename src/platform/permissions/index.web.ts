import type { PermissionStatus } from './types';

export type { PermissionStatus } from './types';

/** The browser prompts on its own when the page opens the camera. */
export const requestCameraAccess = (): Promise<boolean> => Promise.resolve(true);

const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

export async function checkLocationAccess(): Promise<PermissionStatus> {
  if (!navigator.geolocation) return 'unavailable';
  return statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

/** Browsers only prompt for permission when the page requests the position. */
export const requestLocationAccess = (): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    const isRefused = ({ code, PERMISSION_DENIED }: GeolocationPositionError) => code === PERMISSION_DENIED;
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(isRefused(error) ? 'blocked' : 'granted'),
      // Starts once the member has allowed access. By default, browsers have no time limit for finding the position.
      { timeout: 15_000 },
    );
  });
