import type { ScrollViewProps, ViewStyle } from 'react-native';

interface Paging {
  scrollProps: ScrollViewProps;
  itemStyle?: ViewStyle;
}

/** Snaps to items and reports the offset once scrolling stops. */
export const usePaging = (itemWidth: number, onScrollEnd: (offset: number) => void): Paging => ({
  scrollProps: {
    snapToInterval: itemWidth,
    disableIntervalMomentum: true,
    decelerationRate: 'fast',
    onMomentumScrollEnd: ({ nativeEvent }) => onScrollEnd(nativeEvent.contentOffset.x),
    // iOS fires no momentum events when a drag ends exactly on a snap point.
    onScrollEndDrag: ({ nativeEvent: { contentOffset, targetContentOffset } }) => {
      if (targetContentOffset?.x === contentOffset.x) onScrollEnd(contentOffset.x);
    },
  },
});
