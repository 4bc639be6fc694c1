import type { KeyboardEvent } from 'react';

/** A text with a press handler hears the pointer only; the keyboard opens a link with Enter. */
export const linkKeys = (onPress?: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') onPress?.();
  },
});
