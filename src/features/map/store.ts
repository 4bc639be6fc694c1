export type { MapMarker as LocationMapMarker, Region } from '@platform/map/types';

export { DEFAULT_REGION_DELTA, DETAIL_SHEET_POSITION, LIST_SHEET_POSITION } from './constants';
export { usePinSheet } from './pinSheet';
export { locationMapDetailSheetStateSelector, locationMapListSheetStateSelector } from './selectors';
export { locationSlice, resetAllLocationMapState } from './slice';
