import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { focusTitle, isShown } from '@platform/screenTitle';

/**
 * On web, focus is lost when the focused screen is hidden. Focuses the title of a newly opened screen, and
 * restores the previous focus when returning to one.
 */
export function useScreenFocus(): Ref<HostInstance> {
  const screen = useRef<HTMLElement>(null);
  const lastFocused = useRef<Element>(undefined);

  useEffect(() => {
    const element = screen.current;
    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target as Element;
    };
    element?.addEventListener('focusin', remember);
    return () => element?.removeEventListener('focusin', remember);
  }, []);

  useFocusEffect(
    useCallback(() => {
      // Only scrolls in a very short window (see index.html).
      document.getElementById('root')?.scrollTo(0, 0);
      const { activeElement, body } = document;
      const isElsewhere = activeElement !== body && isShown(activeElement);
      if (isElsewhere || !screen.current) return;
      if (isShown(lastFocused.current)) lastFocused.current.focus({ preventScroll: true });
      else focusTitle(screen.current);
    }, []),
  );

  return screen as unknown as Ref<HostInstance>;
}
