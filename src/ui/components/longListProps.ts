import type { ReactElement } from 'react';

export interface LongListProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item }) => ReactElement;
  /** Identifies the list's content, e.g. its serialized filters. Changing it scrolls to the top. */
  resetKey?: string;
  /** Padding above the first row and below the last. */
  paddingVertical?: number;
  testID?: string;
}
