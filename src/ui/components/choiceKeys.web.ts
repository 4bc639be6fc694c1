import type { KeyboardEvent } from 'react';

/** Space ticks a checkbox or a radio button; a press handler hears it on buttons only. */
export const choiceKeys = (onPress: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
