import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useCurrentLocation, useLocationDisabledAlert, usePositionRequest } from '@features/map/public';

import { useProviderMapStore } from './stores/mapStore';

/** The search form's use of the device's position. It is used from the start if it can be had. */
export function useSearchPosition(onPositionFound: () => void) {
  const navigation = useAppNavigation();
  const { coordinates, isAccessAllowed } = useCurrentLocation();
  const { isLocating, locate, cancel: cancelLocating } = usePositionRequest();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const { isUsingCurrentLocation, setIsUsingCurrentLocation } = useProviderMapStore();
  // Without access, the system's prompt comes first and the overlay would only be in its way.
  const [showsOverlay, setShowsOverlay] = useState(isAccessAllowed);
  const stopUsingPosition = () => setIsUsingCurrentLocation(false);

  async function readPosition() {
    const position = await locate();
    if (!position || !navigation.isFocused()) return;
    if (position.coordinates) {
      setIsUsingCurrentLocation(true);
      onPositionFound();
    } else if (!position.iosRequestedPermission) {
      showLocationDisabledAlert({ onNotNowPress: stopUsingPosition });
    }
  }

  const start = useEffectEvent(() => {
    setIsUsingCurrentLocation(coordinates !== null);
    if (!coordinates) void readPosition();
  });
  useEffect(() => start(), []);

  return {
    location: coordinates ? `${coordinates.latitude}, ${coordinates.longitude}` : '',
    isUsingCurrentLocation,
    isOverlayVisible: isLocating && showsOverlay,
    fetchPosition() {
      setShowsOverlay(isAccessAllowed);
      void readPosition();
    },
    cancelLocating,
    stopUsingPosition,
  };
}
