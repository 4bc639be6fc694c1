import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { use, useEffect, useRef } from 'react';

import { ActivityContext } from './ActivityContext';
import { keyByPosition, type LongListProps } from './longListProps';

/** Disabled, or FlashList would anchor the scroll position to the visible rows when the data changes. */
const scrollAnchoring = { disabled: true };

/** A virtualized list: only rows near the viewport are rendered. */
export function LongList<Item>({
  keyExtractor = keyByPosition,
  resetKey,
  paddingVertical,
  refresh,
  ...props
}: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const shown = useRef(resetKey);
  useEffect(() => {
    if (shown.current === resetKey) return;
    shown.current = resetKey;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [resetKey]);
  return (
    <FlashList
      {...props}
      keyExtractor={keyExtractor}
      {...refresh}
      ref={list}
      onScroll={use(ActivityContext)}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={scrollAnchoring}
      contentContainerStyle={{ paddingVertical }}
    />
  );
}
