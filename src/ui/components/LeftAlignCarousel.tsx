import {
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, useWindowDimensions } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { LeftAlignCarouselItem } from './LeftAlignCarouselItem';
import { PageIndicator } from './carousel/PageIndicator';
import { usePaging } from './carousel/paging';

export interface CarouselHandle {
  /** An index past either end leads to the item there. */
  scrollTo: (to: { index: number; animated?: boolean }) => void;
}

interface LeftAlignCarouselProps<Item> extends Omit<ScrollViewProps, 'children' | 'horizontal' | 'ref'> {
  data?: readonly Item[] | null;
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  /** Of the whole carousel; the window's without it. */
  width?: number;
  /** How much of the width one item takes. */
  widthRatio?: number;
  /** The carousel is at least this high. */
  height?: number;
  /** A guess at the height of the items, so that little moves once they are laid out. */
  initialDynamicHeight?: number;
  itemContainerProps?: BoxProps;
  /** Called with the item, from 0, on which the carousel comes to rest. */
  onSnapToItem?: (index: number) => void;
  hidePagination?: boolean;
  paginationProps?: BoxProps;
  containerStackProps?: BoxProps;
  ref?: Ref<CarouselHandle>;
}

/** A row of cards to swipe through: one is in view, and the start of the next shows at the right. */
export const LeftAlignCarouselImpl = <Item,>({
  data,
  renderItem,
  width: ownWidth,
  widthRatio = 0.85,
  height = 0,
  initialDynamicHeight = 1,
  itemContainerProps,
  onSnapToItem,
  hidePagination = false,
  paginationProps,
  containerStackProps,
  style,
  testID = 'left-align-carousel',
  ref,
  ...props
}: LeftAlignCarouselProps<Item>) => {
  const windowWidth = useWindowDimensions().width;
  const isMotionReduced = useReducedMotion();
  const scroll = useRef<ScrollViewInstance>(null);
  const [tallest, setTallest] = useState(initialDynamicHeight);
  const [page, setPage] = useState(1);
  /** Where it rests or is on its way to: a second press on "next" leads on from there. */
  const aim = useRef(0);
  const width = ownWidth || windowWidth;
  const itemWidth = width * widthRatio;
  const items = data ?? [];

  const rest = (offset: number) => {
    const index = Math.round(offset / itemWidth);
    aim.current = index;
    if (index + 1 === page) return;
    setPage(index + 1);
    onSnapToItem?.(index);
  };
  const { scrollProps, itemStyle } = usePaging(itemWidth, rest);

  const scrollTo: CarouselHandle['scrollTo'] = ({ index, animated = true }) => {
    aim.current = Math.max(0, Math.min(index, items.length - 1));
    const x = aim.current * itemWidth;
    const isAnimated = animated && !isMotionReduced;
    scroll.current?.scrollTo({ x, animated: isAnimated });
    // A phone doesn't report the end of a jump.
    if (!isAnimated) rest(x);
  };
  useImperativeHandle(ref, () => ({ scrollTo }));

  // Also when the phone is turned, or when there are fewer items than before.
  const keepItemInView = useEffectEvent(() => scrollTo({ index: page - 1, animated: false }));
  useLayoutEffect(() => {
    keepItemInView();
  }, [itemWidth, items.length]);

  return (
    <Column flex={1} testID="left-align-carousel-container" {...containerStackProps}>
      <ScrollView
        showsHorizontalScrollIndicator={false}
        {...scrollProps}
        {...props}
        style={[scrollProps.style, { flexGrow: 0 }, style]}
        ref={scroll}
        horizontal
        testID={testID}
        // The last item stands at the left too. What follows moves down when a card grows, and never up again.
        contentContainerStyle={{ paddingRight: width - itemWidth, minHeight: Math.max(height, tallest) }}
        onLayout={({ nativeEvent }) => setTallest(Math.max(tallest, nativeEvent.layout.height))}
      >
        {items.map((item, index) => (
          <Column key={index} width={itemWidth} style={itemStyle}>
            <LeftAlignCarouselItem {...itemContainerProps}>
              {renderItem({ item, index })}
            </LeftAlignCarouselItem>
          </Column>
        ))}
      </ScrollView>
      {hidePagination ? null : (
        <PageIndicator
          testID="left-align-carousel-pagination"
          activePage={Math.min(page, items.length)}
          totalPageCount={items.length}
          onTurn={(step) => scrollTo({ index: aim.current + step })}
          {...paginationProps}
        />
      )}
    </Column>
  );
};
