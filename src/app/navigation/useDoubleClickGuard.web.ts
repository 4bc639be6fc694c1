import { useEffect } from 'react';

const screenOf = ({ target }: Event): Element | null => (target as Element).closest('[role="main"]');

/**
 * Screens change instantly on web, so the second click of a double click would hit whatever the next screen
 * has in the same position, e.g. "Reset" after "Apply". This ignores that click.
 */
export function useDoubleClickGuard(): void {
  useEffect(() => {
    let clickedScreen: Element | null = null;
    const onClick = (event: MouseEvent) => {
      const screen = screenOf(event);
      if (event.detail > 1 && screen !== clickedScreen) event.stopPropagation();
      else clickedScreen = screen;
    };
    document.addEventListener('click', onClick, true);
    return () => document.removeEventListener('click', onClick, true);
  }, []);
}
