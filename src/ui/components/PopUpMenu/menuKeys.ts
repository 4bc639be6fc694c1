import type { PopUpMenuItem } from './types';

const steps: Record<string, (position: number, last: number) => number> = {
  ArrowDown: (position, last) => Math.min(position + 1, last),
  ArrowUp: (position) => Math.max(position - 1, 0),
  Home: () => 0,
  End: (_, last) => last,
};

/** Type-ahead: finds the next item starting with the typed text. Repeating a letter cycles through matches. */
const positionOfText = (items: readonly PopUpMenuItem[], typed: string, position: number): number => {
  const isRepeated = [...typed].every((letter) => letter === typed[0]);
  const prefix = (isRepeated ? typed[0] : typed).toLocaleLowerCase();
  const first = Math.max(0, isRepeated ? position + 1 : position);
  const order = items.map((_, index) => (first + index) % items.length);
  return order.find((index) => items[index].title.toLocaleLowerCase().startsWith(prefix)) ?? position;
};

/**
 * The index to highlight after a key press, or undefined if the menu doesn't handle the key. In a closed menu,
 * `position` is -1.
 */
export const nextPosition = (
  key: string,
  typed: string,
  items: readonly PopUpMenuItem[],
  position: number,
): number | undefined => {
  const step = steps[key];
  if (step) return step(position, items.length - 1);
  return key.length === 1 && typed !== '' ? positionOfText(items, typed, position) : undefined;
};
