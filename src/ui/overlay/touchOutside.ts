import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Touch = GestureResponderEvent['nativeEvent'];

const listeners = new Set<(touch: Touch) => void>();

/** The `onTouchStart` of the app's root view. Touches bubble, so the touched view has already seen it. */
export const reportTouch = ({ nativeEvent }: GestureResponderEvent) =>
  listeners.forEach((listener) => listener(nativeEvent));

/**
 * Calls `onTouch` when a touch starts outside the view that gets the returned props. Native only; see useOutsidePress.ts
 * for the web.
 */
export function useTouchOutside(onTouch?: () => void) {
  const ownTouch = useRef<Touch>(undefined);
  useEffect(() => {
    if (!onTouch) return undefined;
    const listener = (touch: Touch) => touch !== ownTouch.current && onTouch();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [onTouch]);
  return {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      ownTouch.current = nativeEvent;
    },
  };
}
