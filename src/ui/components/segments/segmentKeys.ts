import type { SelectItem } from '../FormFieldSelect';

/** Phones need nothing beside the press. */
export const segmentKeys = (
  _items: readonly SelectItem[],
  _index: number,
  _activeIndex: number,
  _onValueChange?: (value: string) => void,
): object => ({});
