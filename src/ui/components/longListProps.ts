import type { ReactElement } from 'react';

export interface LongListProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item }) => ReactElement;
  /** What the list shows, such as its filters in one text. Another one begins at its top. */
  subject?: string;
  /** Room above the first row and below the last. */
  paddingVertical?: number;
  testID?: string;
}
