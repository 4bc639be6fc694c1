import type { BlurEvent, TextInputProps } from 'react-native';

import type { MessageSearch } from '../useMessageSearch';

/** Pressing or tabbing to a suggestion or a result takes the focus first, and must not make it disappear. */
function leavesScreen(event: BlurEvent): boolean {
  const { target, relatedTarget } = event.nativeEvent as unknown as FocusEvent;
  const screen = (target as Element).closest('[role="main"]');
  // Safari doesn't focus a button that is pressed.
  const next = relatedTarget ?? document.querySelector('button:active');
  return !(next instanceof Element && screen?.contains(next));
}

/** Focus alone doesn't start search mode, or tabbing past the search box would replace the messages. */
export const searchModeEvents = ({ start, end }: MessageSearch): TextInputProps => ({
  // Spread, because React Native's types have no `onClick`.
  ...{ onClick: start },
  onKeyPress: ({ nativeEvent }) => nativeEvent.key === 'ArrowDown' && start(),
  onBlur: (event) => leavesScreen(event) && end(),
});
