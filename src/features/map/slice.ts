import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Coordinates } from '@core/utils/location';
import type { RegionDelta } from '@platform/map/types';
import type { PermissionStatus } from '@platform/permissions';

import {
  DEFAULT_REGION_DELTA,
  DETAIL_SHEET_BACK_MODE,
  DETAIL_SHEET_POSITION,
  LIST_SHEET_POSITION,
  type DetailSheetBackMode,
  type DetailSheetPosition,
  type ListSheetPosition,
} from './constants';

interface PermissionState {
  /** The result of the permission request or, without one, of the check. */
  accessStatus: PermissionStatus | null;
  checkStatus: PermissionStatus | null;
  requestStatus: PermissionStatus | null;
}

export interface DetailSheetState {
  backMode: DetailSheetBackMode;
  isOpen: boolean;
  position: DetailSheetPosition;
}

interface ListSheetState {
  position: ListSheetPosition;
}

interface MapState {
  activeMarkerId?: string;
  isReady: boolean;
  /** The member's zoom, which is kept when the map centers on a pin. */
  regionDelta: RegionDelta;
}

export interface LocationSliceState {
  currentLocation: { coordinates: Coordinates | null };
  permission: PermissionState;
  locationMap: { detailSheet: DetailSheetState; listSheet: ListSheetState; map: MapState };
}

export const initialState: LocationSliceState = {
  currentLocation: { coordinates: null },
  permission: { accessStatus: null, checkStatus: null, requestStatus: null },
  locationMap: {
    detailSheet: {
      backMode: DETAIL_SHEET_BACK_MODE.BACK,
      isOpen: false,
      position: DETAIL_SHEET_POSITION.CLOSED,
    },
    listSheet: { position: LIST_SHEET_POSITION.SHORT },
    map: { isReady: false, regionDelta: DEFAULT_REGION_DELTA },
  },
};

type Update<State> = PayloadAction<Partial<State>>;

/** The device's position and permission, and the state of the one map that is shown at a time. */
export const locationSlice = createSlice({
  name: 'location',
  initialState,
  reducers: {
    updateCurrentLocation(state, { payload }: PayloadAction<LocationSliceState['currentLocation']>) {
      state.currentLocation.coordinates = payload.coordinates;
    },
    updateCurrentLocationPermissions(state, { payload }: Update<PermissionState>) {
      Object.assign(state.permission, payload);
    },
    updateLocationMapState(state, { payload }: Update<MapState>) {
      Object.assign(state.locationMap.map, payload);
    },
    updateLocationMapDetailSheetState(state, { payload }: Update<DetailSheetState>) {
      Object.assign(state.locationMap.detailSheet, payload);
    },
    updateLocationMapListSheetState(state, { payload }: Update<ListSheetState>) {
      Object.assign(state.locationMap.listSheet, payload);
    },
    resetAllLocationMapState(state) {
      state.locationMap = initialState.locationMap;
    },
    resetLocationMapState(state) {
      state.locationMap.map = initialState.locationMap.map;
    },
    resetLocationMapDetailSheetState(state) {
      state.locationMap.detailSheet = initialState.locationMap.detailSheet;
    },
    resetLocationMapListSheetState(state) {
      state.locationMap.listSheet = initialState.locationMap.listSheet;
    },
  },
});

export const {
  updateCurrentLocation,
  updateCurrentLocationPermissions,
  updateLocationMapState,
  updateLocationMapDetailSheetState,
  updateLocationMapListSheetState,
  resetAllLocationMapState,
  resetLocationMapState,
  resetLocationMapDetailSheetState,
  resetLocationMapListSheetState,
} = locationSlice.actions;
