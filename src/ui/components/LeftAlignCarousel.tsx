import {
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { useAppDimensions } from '@ui/theme/useAppDimensions';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { AfterFirstPaint } from './AfterFirstPaint';
import { LeftAlignCarouselItem } from './LeftAlignCarouselItem';
import { PageIndicator } from './carousel/PageIndicator';
import { usePaging } from './carousel/paging';

export interface CarouselHandle {
  /** An out-of-range index is clamped to the first or last item. */
  scrollTo: (to: { index: number; animated?: boolean }) => void;
}

interface LeftAlignCarouselProps<Item> extends Omit<ScrollViewProps, 'children' | 'horizontal' | 'ref'> {
  data?: readonly Item[] | null;
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  /** Width of the whole carousel. Defaults to the window width. */
  width?: number;
  /** Item width as a fraction of the carousel width. */
  widthRatio?: number;
  /** Minimum height. */
  height?: number;
  /** Estimated item height, to reduce layout shift. */
  initialDynamicHeight?: number;
  itemContainerProps?: BoxProps;
  /** Called with the zero-based index of the item the carousel snaps to. */
  onSnapToItem?: (index: number) => void;
  hidePagination?: boolean;
  paginationProps?: BoxProps;
  containerStackProps?: BoxProps;
  ref?: Ref<CarouselHandle>;
}

/** A swipeable row of cards: one is in view and the next peeks in from the right. */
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
  const windowWidth = useAppDimensions().width;
  const isMotionReduced = useReducedMotion();
  const scroll = useRef<ScrollViewInstance>(null);
  const [page, setPage] = useState(1);
  /** Current or pending index, so pressing "next" mid-scroll continues from the target. */
  const targetIndex = useRef(0);
  /** On web, the carousel has no layout while another screen covers its own, and can't scroll. */
  const isCovered = useRef(false);
  const width = ownWidth || windowWidth;
  // In a window of another width, the cards have other heights.
  const [measured, setMeasured] = useState({ width, height: initialDynamicHeight });
  const tallest = measured.width === width ? measured.height : initialDynamicHeight;
  const itemWidth = width * widthRatio;
  const itemCount = data?.length ?? 0;

  const onSettle = (offset: number) => {
    const index = Math.round(offset / itemWidth);
    // A swipe can interrupt `scrollTo`, whose caller already expects the other item.
    const hasMissedTarget = index !== targetIndex.current;
    targetIndex.current = index;
    if (index + 1 === page && !hasMissedTarget) return;
    setPage(index + 1);
    onSnapToItem?.(index);
  };
  const { scrollProps, itemStyle } = usePaging(itemWidth, onSettle);

  const scrollTo: CarouselHandle['scrollTo'] = ({ index, animated = true }) => {
    targetIndex.current = Math.max(0, Math.min(index, itemCount - 1));
    const x = targetIndex.current * itemWidth;
    const isAnimated = animated && !isMotionReduced;
    scroll.current?.scrollTo({ x, animated: isAnimated });
    // Native fires no scroll end event for a non-animated scroll.
    if (!isAnimated) onSettle(x);
  };
  useImperativeHandle(ref, () => ({ scrollTo }));

  const showTarget = () => {
    // The first item stays in place, and on web a scroll forces a layout of the whole page.
    if (page === 1 && targetIndex.current === 0) return;
    // In Chromium, a jump during a scroll animation misses the item, so the animation continues to the new offset.
    scrollTo({ index: targetIndex.current, animated: targetIndex.current !== page - 1 });
  };
  // Keep the current item in view after a rotation or when items are removed.
  const keepItemInView = useEffectEvent(showTarget);
  useLayoutEffect(() => {
    keepItemInView();
  }, [itemWidth, itemCount]);

  // Memoized, so that measuring and paging don't re-render the items.
  const items = useMemo(
    () =>
      data?.map((item, index) => (
        <Column key={index} width={itemWidth} style={itemStyle}>
          <AfterFirstPaint isEnabled={index * itemWidth >= width}>
            <LeftAlignCarouselItem {...itemContainerProps}>
              {renderItem({ item, index })}
            </LeftAlignCarouselItem>
          </AfterFirstPaint>
        </Column>
      )),
    [data, itemContainerProps, itemStyle, itemWidth, renderItem, width],
  );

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
        // The padding left-aligns the last item too. The height only grows, so content below stays put.
        contentContainerStyle={{ paddingRight: width - itemWidth, minHeight: Math.max(height, tallest) }}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height > tallest) setMeasured({ width, height: layout.height });
          if (isCovered.current && layout.width > 0) showTarget();
          isCovered.current = layout.width === 0;
        }}
      >
        {items}
      </ScrollView>
      {hidePagination ? null : (
        <PageIndicator
          testID="left-align-carousel-pagination"
          activePage={Math.min(page, itemCount)}
          totalPageCount={itemCount}
          onPageStep={(step) => scrollTo({ index: targetIndex.current + step })}
          {...paginationProps}
        />
      )}
    </Column>
  );
};
