import { useCallback, useMemo } from 'react';
import { Platform } from 'react-native';

import type { AppDispatch } from '@app/store';
import { trackPermissionRequestEvent } from '@core/analytics/analytics';
import { ANALYTICS_PERMISSION_NAME } from '@core/analytics/analyticsTables';
import { createPlanGuard } from '@core/session/generations';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { checkLocationAccess, requestLocationAccess, type PermissionStatus } from '@platform/permissions';
import { readPosition } from '@platform/position';

import {
  allowsAccess,
  currentLocationCoordinatesSelector,
  hasRequestedLocationPermissionSelector,
  isLocationAccessAllowedSelector,
} from './selectors';
import { updateCurrentLocation, updateCurrentLocationPermissions } from './slice';

export interface CurrentLocationResult {
  coordinates: Coordinates | null;
  /** The member has just answered the iOS prompt, so don't follow it with an alert of our own. */
  iosRequestedPermission: boolean;
  locationUnavailable?: true;
}

const unavailable = (): PermissionStatus => 'unavailable';

/** A device without a fix may report 0 for a coordinate. */
async function positionOrNull(): Promise<Coordinates | null> {
  const position = await readPosition({ maximumAge: 10_000, timeout: 15_000 }).catch(() => null);
  return position?.latitude && position.longitude ? position : null;
}

async function locate(dispatch: AppDispatch): Promise<CurrentLocationResult> {
  const isCurrent = createPlanGuard();
  const checkStatus = await checkLocationAccess().catch(unavailable);
  const requestStatus = checkStatus === 'denied' ? await requestLocationAccess().catch(unavailable) : null;
  const accessStatus = requestStatus ?? checkStatus;
  dispatch(updateCurrentLocationPermissions({ accessStatus, checkStatus, requestStatus }));

  const coordinates = allowsAccess(accessStatus) ? await positionOrNull() : null;
  // A position that arrives after sign-out must not be kept for the next member.
  if (coordinates && isCurrent()) dispatch(updateCurrentLocation({ coordinates }));
  trackPermissionRequestEvent(ANALYTICS_PERMISSION_NAME.LOCATION, coordinates !== null);

  const iosRequestedPermission = Platform.OS === 'ios' && requestStatus !== null;
  return { coordinates, iosRequestedPermission, ...(!coordinates && { locationUnavailable: true }) };
}

/** The only way to read the device's position. `getCurrentLocation` asks for permission if needed and never rejects. */
export function useCurrentLocation() {
  const dispatch = useAppDispatch();
  const coordinates = useAppSelector(currentLocationCoordinatesSelector);
  const hasRequestedPermission = useAppSelector(hasRequestedLocationPermissionSelector);
  const isAccessAllowed = useAppSelector(isLocationAccessAllowedSelector);
  const getCurrentLocation = useCallback(() => locate(dispatch), [dispatch]);
  return useMemo(
    () => ({ coordinates, getCurrentLocation, hasRequestedPermission, isAccessAllowed }),
    [coordinates, getCurrentLocation, hasRequestedPermission, isAccessAllowed],
  );
}
