import type { KeyboardEvent } from 'react';

/** Space works a checkbox, a radio button or a switch; a press handler hears it on buttons only. */
export const choiceKeys = (onPress: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
