export { LocationMap, type LocationMapHandle } from './components/LocationMap';
export { LocationSearchInput } from './components/LocationSearchInput';
export { SmallMapViewWithDetails } from './components/SmallMapViewWithDetails';
export { useContactActions } from './useContactActions';
export { useCurrentLocation, type CurrentLocationResult } from './useCurrentLocation';
export { useLocationDisabledAlert } from './useLocationDisabledAlert';
export { usePositionRequest } from './usePositionRequest';
