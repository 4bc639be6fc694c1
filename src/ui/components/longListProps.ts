import type { ReactElement } from 'react';

import type { RefreshProps } from './refresh';

export interface LongListProps<Item> {
  data: readonly Item[];
  /** Defaults to the position. Rows with a state, such as an open swipe, need a key that moves with the item. */
  keyExtractor?: (item: Item, index: number) => string;
  renderItem: (row: { item: Item }) => ReactElement;
  /** Identifies the list's content, e.g. its serialized filters. Changing it scrolls to the top. */
  resetKey?: string;
  /** Padding above the first row and below the last. */
  paddingVertical?: number;
  /** Pull-to-refresh on native. On web the screen's title bar has a button instead. */
  refresh?: Partial<RefreshProps>;
  testID?: string;
}

export const keyByPosition = (_: unknown, index: number): string => String(index);
