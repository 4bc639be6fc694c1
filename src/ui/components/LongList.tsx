import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import type { LongListProps } from './longListProps';

/** Otherwise the rows in view would stay there when others take their place. */
const stayingInView = { disabled: true };

/** A list of any length, of which only the rows around those in view are drawn. */
export function LongList<Item>({ subject, paddingVertical, ...props }: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const shown = useRef(subject);
  useEffect(() => {
    if (shown.current === subject) return;
    shown.current = subject;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [subject]);
  return (
    <FlashList
      {...props}
      ref={list}
      maintainVisibleContentPosition={stayingInView}
      contentContainerStyle={{ paddingVertical }}
    />
  );
}
