import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Activity, type Ref } from 'react';

type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

/**
 * A screen that another one covers has no size in the browser. The list would take its rows for empty, draw them
 * all and forget how far it was scrolled, so it rests until the screen is back.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>
    <FlashList {...props} />
  </Activity>
);
