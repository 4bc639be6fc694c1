import { useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Not every browser says that scrolling has ended; this long after the last movement it has. */
const restTime = 100;

/** The browser does the snapping. React Native's types don't know these styles. */
const snapping = { scrollSnapType: 'x mandatory' } as object;
const itemStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as object;

/** See paging.ts. */
export const usePaging = (_itemWidth: number, onRest: (offset: number) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollProps: ScrollViewProps = {
    style: snapping,
    // The arrow keys scroll what has the focus.
    tabIndex: 0,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => {
      const offset = nativeEvent.contentOffset.x;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => onRest(offset), restTime);
    },
  };
  return { scrollProps, itemStyle };
};
