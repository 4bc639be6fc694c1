import { useEffectEvent, useLayoutEffect } from 'react';

import { addBackHandler } from '@platform/backHandler';

/** While `isActive`, Android's back key and the browser's back button call `onBack` instead of leaving the screen. */
export function useOverlayBack(isActive: boolean, onBack?: () => void): void {
  const handleBack = useEffectEvent(() => onBack?.());
  useLayoutEffect(() => (isActive ? addBackHandler(handleBack) : undefined), [isActive]);
}
