import { type RefObject, useEffect } from 'react';

/** Calls `onPress` when a press starts outside these elements. Web only; see touchOutside.ts for phones. */
export function useOutsidePress(parts: readonly RefObject<HTMLElement | null>[], onPress?: () => void) {
  useEffect(() => {
    if (!onPress) return undefined;
    const onPointerDown = ({ target }: PointerEvent) => {
      if (!parts.some(({ current }) => current?.contains(target as Node))) onPress();
    };
    document.addEventListener('pointerdown', onPointerDown, true);
    return () => document.removeEventListener('pointerdown', onPointerDown, true);
  });
}
