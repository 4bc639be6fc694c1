import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `replace` when `isNeeded` and the screen is focused. A screen that calls `navigation.replace` in its first effect
 * may stay: a navigator that mounts late, such as a lazy one, saves its initial state after the effects of its screens.
 */
export function useReplacement(isNeeded: boolean, replace: () => void): void {
  const isFocused = useIsFocused();
  const replaceScreen = useEffectEvent(replace);
  useEffect(() => {
    if (!isNeeded || !isFocused) return undefined;
    const timer = setTimeout(() => replaceScreen());
    return () => clearTimeout(timer);
  }, [isFocused, isNeeded]);
}
