import type { KeyboardEvent } from 'react';

import type { SelectItem } from '../FormFieldSelect';

const steps: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1, ' ': 0 };

/** Roving tabindex: one tab stop, arrow keys move between segments and Space selects the focused one. */
export const segmentKeys = (
  items: readonly SelectItem[],
  index: number,
  activeIndex: number,
  onValueChange?: (value: string) => void,
): object => ({
  tabIndex: index === Math.max(0, activeIndex) ? 0 : -1,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    if (step === undefined) return;
    // Prevent the page from scrolling.
    event.preventDefault();
    const next = (index + step + items.length) % items.length;
    (event.currentTarget.parentElement?.children[next] as HTMLElement | undefined)?.focus();
    if (next !== activeIndex) onValueChange?.(items[next].value);
  },
});
