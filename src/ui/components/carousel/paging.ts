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
  },
});
