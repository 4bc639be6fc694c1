import { useFocusEffect } from '@react-navigation/native';

/**
 * Calls `replace` when `isNeeded` and the screen is focused. A screen that calls `navigation.replace` in its first effect
 * may stay: a navigator that mounts late, such as a lazy one, saves its initial state after the effects of its screens.
 */
export function useReplacement(isNeeded: boolean, replace: () => void): void {
  // Not `useIsFocused`, which would render the whole screen again whenever its tab opens or closes.
  useFocusEffect(() => {
    if (!isNeeded) return undefined;
    const timer = setTimeout(replace);
    return () => clearTimeout(timer);
  });
}
