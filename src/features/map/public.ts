export { LocationMap, type LocationMapHandle } from './components/LocationMap';
export { LocationSearchInput } from './components/LocationSearchInput';
export { OpenErrorDialog } from './components/OpenErrorDialog';
export { SmallMapViewWithDetails } from './components/SmallMapViewWithDetails';
export { useCurrentLocation, type CurrentLocationResult } from './useCurrentLocation';
export { useLocationDisabledAlert } from './useLocationDisabledAlert';
