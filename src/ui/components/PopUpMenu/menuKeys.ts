import type { PopUpMenuItem } from './types';

const steps: Record<string, (position: number, last: number) => number> = {
  ArrowDown: (position, last) => Math.min(position + 1, last),
  ArrowUp: (position) => Math.max(position - 1, 0),
  Home: () => 0,
  End: (_, last) => last,
};

/** Typing goes to the next item that begins with what was typed; a letter typed again goes on to the next. */
const positionOfText = (items: readonly PopUpMenuItem[], typed: string, position: number): number => {
  const isRepeated = [...typed].every((letter) => letter === typed[0]);
  const beginning = (isRepeated ? typed[0] : typed).toLocaleLowerCase();
  const first = isRepeated ? position + 1 : position;
  const order = items.map((_, index) => (first + index) % items.length);
  return order.find((index) => items[index].title.toLocaleLowerCase().startsWith(beginning)) ?? position;
};

/** Where a key leads in an open menu, or nothing when the key isn't the menu's. */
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
