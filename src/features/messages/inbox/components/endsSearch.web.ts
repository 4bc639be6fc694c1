import type { BlurEvent } from 'react-native';

/** Pressing or tabbing to a suggestion or a result takes the focus first, and must not make it disappear. */
export function endsSearch(event: BlurEvent): boolean {
  const { target, relatedTarget } = event.nativeEvent as unknown as FocusEvent;
  const screen = (target as Element).closest('[role="main"]');
  return !(relatedTarget instanceof Element && screen?.contains(relatedTarget));
}
