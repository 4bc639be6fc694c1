import { type FocusEvent, useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Not all browsers support `scrollend`, so scrolling counts as ended after this many idle milliseconds. */
const scrollEndDelay = 100;

/** CSS scroll snap. React Native's style types don't include these properties. */
const snapping = { scrollSnapType: 'x mandatory' } as object;
const itemStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as object;

/**
 * Tabbing to a card pages to it. The browser would leave it cut off, because scroll snapping undoes its own scrolling.
 * A press has to stay where it is, or it would miss the card.
 */
const showFocusedItem = ({ target, currentTarget }: FocusEvent) => {
  const items = currentTarget.firstElementChild?.children ?? [];
  const focused = [...items].find((item) => item.contains(target));
  if (target.matches(':focus-visible')) focused?.scrollIntoView({ inline: 'start', block: 'nearest' });
};

/** See paging.ts. */
export const usePaging = (_itemWidth: number, onScrollEnd: (offset: number) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollProps: ScrollViewProps = {
    style: snapping,
    // Focusable, so the arrow keys can scroll it.
    tabIndex: 0,
    onFocus: showFocusedItem as unknown as ScrollViewProps['onFocus'],
    // Report every event: the last one, which has the final offset, can follow another within a frame.
    scrollEventThrottle: 1,
    onScroll: ({ nativeEvent }) => {
      // A carousel on a covered screen has no layout and reports an offset of 0.
      if (nativeEvent.layoutMeasurement.width === 0) return;
      const offset = nativeEvent.contentOffset.x;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onScrollEnd(offset), scrollEndDelay);
    },
  };
  return { scrollProps, itemStyle };
};
