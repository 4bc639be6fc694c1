import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import {
  useCurrentLocation,
  useLocationDisabledAlert,
  type CurrentLocationResult,
} from '@features/map/public';

import { useProviderMapStore } from './stores/mapStore';

/** The search form's use of the device's position. It is used from the start if it can be had. */
export function useSearchPosition(hasZipCode: boolean, onPositionFound: () => void) {
  const navigation = useAppNavigation();
  const { coordinates, isAccessAllowed, getCurrentLocation } = useCurrentLocation();
  const { showLocationDisabledAlert } = useLocationDisabledAlert();
  const { isUsingCurrentLocation, setIsUsingCurrentLocation } = useProviderMapStore();
  const [isLocating, setIsLocating] = useState(isAccessAllowed && !coordinates);
  const stopUsingPosition = () => setIsUsingCurrentLocation(false);

  function receive(result: CurrentLocationResult) {
    setIsLocating(false);
    // The member may have searched by ZIP code or left in the meantime.
    if (!navigation.isFocused()) return;
    if (result.coordinates) {
      setIsUsingCurrentLocation(true);
      onPositionFound();
    } else if (!result.iosRequestedPermission) {
      showLocationDisabledAlert({ onNotNowPress: stopUsingPosition });
    }
  }

  function fetchPosition() {
    // Without access, the system's prompt comes first and the overlay would only be in its way.
    setIsLocating(isAccessAllowed);
    void getCurrentLocation().then(receive);
  }

  // A position that nobody asked for must not replace a ZIP code that was typed while it was being read.
  const receiveAtStart = useEffectEvent((result: CurrentLocationResult) =>
    hasZipCode ? setIsLocating(false) : receive(result),
  );
  const start = useEffectEvent(() => {
    setIsUsingCurrentLocation(coordinates !== null);
    if (!coordinates) void getCurrentLocation().then((result) => receiveAtStart(result));
  });
  useEffect(() => start(), []);

  return {
    location: coordinates ? `${coordinates.latitude}, ${coordinates.longitude}` : '',
    isUsingCurrentLocation,
    isLocating,
    fetchPosition,
    stopUsingPosition,
  };
}
