import type { SelectItem } from '../FormFieldSelect';

/** No keyboard handling is needed on native. */
export const segmentKeys = (
  _items: readonly SelectItem[],
  _index: number,
  _activeIndex: number,
  _onValueChange?: (value: string) => void,
): object => ({});
