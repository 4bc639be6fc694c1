import type { KeyboardEvent } from 'react';

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

/** Roving tabindex: the grid is one tab stop, and arrow keys move between days. */
export const dayKeys = (isTabStop: boolean): object => ({
  role: 'gridcell',
  tabIndex: isTabStop ? 0 : -1,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    // With these keys, an arrow is a shortcut of the browser, such as going back.
    if (!step || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    const grid = event.currentTarget.closest('[role=grid]');
    const days = [...(grid?.querySelectorAll<HTMLElement>('[role=gridcell]') ?? [])];
    days[days.indexOf(event.currentTarget) + step]?.focus();
  },
});
