import { useEffect } from 'react';

const screenOf = ({ target }: Event): Element | null => (target as Element).closest('[role="main"]');

/**
 * Screens change at once in the browser, so the second click of a hasty member would press what the next screen has in
 * the same place: "Reset" after "Apply".
 */
export function useDoubleClicks(): void {
  useEffect(() => {
    let clicked: Element | null = null;
    const keepToScreen = (event: MouseEvent) => {
      const screen = screenOf(event);
      if (event.detail > 1 && screen !== clicked) event.stopPropagation();
      else clicked = screen;
    };
    document.addEventListener('click', keepToScreen, true);
    return () => document.removeEventListener('click', keepToScreen, true);
  }, []);
}
