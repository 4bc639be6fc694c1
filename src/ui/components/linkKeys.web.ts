import type { KeyboardEvent } from 'react';

/** `onPress` on a Text only handles pointer events, so handle Enter for keyboard users. */
export const linkKeys = (onPress?: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') onPress?.();
  },
});
