import type { PermissionStatus } from '@platform/permissions';

import type { LocationSliceState } from './slice';

interface State {
  location: LocationSliceState;
}

export const allowsAccess = (status: PermissionStatus | null) => status === 'granted' || status === 'limited';

export const hasRequestedLocationPermissionSelector = ({ location }: State) =>
  location.permission.accessStatus !== null;

export const isLocationAccessAllowedSelector = ({ location }: State) =>
  allowsAccess(location.permission.accessStatus);

/** The last known position, hidden while the member doesn't allow access. */
export const currentLocationCoordinatesSelector = (state: State) =>
  isLocationAccessAllowedSelector(state) ? state.location.currentLocation.coordinates : null;

export const locationMapStateSelector = ({ location }: State) => location.locationMap.map;
export const locationMapDetailSheetStateSelector = ({ location }: State) => location.locationMap.detailSheet;
export const locationMapListSheetStateSelector = ({ location }: State) => location.locationMap.listSheet;
