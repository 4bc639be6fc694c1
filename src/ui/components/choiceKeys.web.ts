import type { KeyboardEvent } from 'react';

/** Toggles a checkbox, radio button or switch with Space. `onPress` only handles Space for buttons. */
export const choiceKeys = (onPress: () => void): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
