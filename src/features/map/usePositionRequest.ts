import { useCallback, useEffect, useRef, useState } from 'react';

import { type CurrentLocationResult, useCurrentLocation } from './useCurrentLocation';

/**
 * Reads the device's position for a search. That can take seconds, so `locate` resolves to undefined if the position is no
 * longer wanted: after `cancel`, another `locate`, or once the component is gone.
 */
export function usePositionRequest() {
  const { getCurrentLocation } = useCurrentLocation();
  const [isLocating, setIsLocating] = useState(false);
  const latest = useRef(0);

  const cancel = useCallback(() => {
    latest.current += 1;
    setIsLocating(false);
  }, []);
  useEffect(() => cancel, [cancel]);

  const locate = useCallback(async (): Promise<CurrentLocationResult | undefined> => {
    const request = ++latest.current;
    setIsLocating(true);
    const result = await getCurrentLocation();
    if (request !== latest.current) return undefined;
    setIsLocating(false);
    return result;
  }, [getCurrentLocation]);

  return { isLocating, locate, cancel };
}
