import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

const isShown = (element: Element | null | undefined): element is HTMLElement =>
  !!element?.isConnected && element.getClientRects().length > 0;

/** Reads the title of the screen out; the next Tab leads to the first control. */
const focusTitle = (screen: HTMLElement) => {
  const title = screen.querySelector<HTMLElement>('h1, h2') ?? screen;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
};

/**
 * The browser drops the focus with the screen that held it. A screen that opens takes it to its title, and one that
 * comes back to where it was.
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
      const { activeElement, body } = document;
      const isElsewhere = activeElement !== body && isShown(activeElement);
      if (isElsewhere || !screen.current) return;
      if (isShown(lastFocused.current)) lastFocused.current.focus({ preventScroll: true });
      else focusTitle(screen.current);
    }, []),
  );

  return screen as unknown as Ref<HostInstance>;
}
