import type { KeyboardEvent } from 'react';

import type { SelectItem } from '../FormFieldSelect';

const steps: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** One stop for the Tab key; the arrows go from segment to segment. */
export const segmentKeys = (
  items: readonly SelectItem[],
  index: number,
  activeIndex: number,
  onValueChange?: (value: string) => void,
): object => ({
  tabIndex: index === Math.max(0, activeIndex) ? 0 : -1,
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    const step = steps[key];
    if (!step) return;
    const next = (index + step + items.length) % items.length;
    (currentTarget.parentElement?.children[next] as HTMLElement | undefined)?.focus();
    onValueChange?.(items[next].value);
  },
});
