import type { ScrollViewProps, ViewStyle } from 'react-native';

interface Paging {
  scrollProps: ScrollViewProps;
  itemStyle?: ViewStyle;
}

/** Scrolls item by item, and tells how far it has scrolled once it rests. */
export const usePaging = (itemWidth: number, onRest: (offset: number) => void): Paging => ({
  scrollProps: {
    snapToInterval: itemWidth,
    disableIntervalMomentum: true,
    decelerationRate: 'fast',
    onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent.contentOffset.x),
    // On iOS no momentum follows when the finger lets go of an item just where it belongs.
    onScrollEndDrag: ({ nativeEvent: { contentOffset, targetContentOffset } }) => {
      if (targetContentOffset?.x === contentOffset.x) onRest(contentOffset.x);
    },
  },
});
