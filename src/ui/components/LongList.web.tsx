import {
  memo,
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { keyByPosition, type LongListProps } from './longListProps';

/** The range of rendered rows and the spacer heights above and below it. */
interface Span {
  from: number;
  to: number;
  above: number;
  below: number;
}

/** Enough rows to fill a phone screen, so the first paint doesn't wait for rows below the fold. */
const initialRowCount = 3;

/** In viewport heights: more rows are rendered when the overscan drops below this. */
const minOverscan = 1;
/** Overscan after an update, in viewport heights. Rendering rows in batches is cheaper. */
const maxOverscan = 2;

const spanBetween = (top: number, bottom: number, heights: readonly number[]): Span => {
  const span = { from: 0, to: 0, above: 0, below: 0 };
  let start = 0;
  for (const height of heights) {
    const end = start + height;
    if (end < top) {
      span.from += 1;
      span.above = end;
    }
    if (start < bottom) span.to += 1;
    else span.below += height;
    start = end;
  }
  return span;
};

const isSame = (one: Span, other: Span) =>
  one.from === other.from && one.to === other.to && one.above === other.above && one.below === other.below;

/** Moves focus to the list when the focused row unmounts, so keyboard scrolling keeps working. */
const keepFocusInList = (row: HTMLElement | null) => () => {
  if (row?.contains(document.activeElement)) row.parentElement?.focus({ preventScroll: true });
};

interface RowProps<Item> extends Pick<LongListProps<Item>, 'renderItem'> {
  item: Item;
  position: number;
  count: number;
}

const Row = memo(function Row<Item>({ item, position, count, renderItem }: RowProps<Item>) {
  return (
    <div
      ref={keepFocusInList}
      role="listitem"
      aria-posinset={position}
      aria-setsize={count}
      style={styles.row}
    >
      {renderItem({ item })}
    </div>
  );
}) as <Item>(props: RowProps<Item>) => React.ReactNode;

const Rows = <Item,>({
  data,
  keyExtractor = keyByPosition,
  renderItem,
  paddingVertical,
  testID,
}: LongListProps<Item>) => {
  const [span, setSpan] = useState<Span>({ from: 0, to: initialRowCount, above: 0, below: 0 });
  const list = useRef<HTMLDivElement>(null);
  const heights = useRef<number[]>([]);
  const count = data.length;

  const updateSpan = useEffectEvent((overscan: number) => {
    const { current: element } = list;
    // A screen covered by another one has zero height. The observer can report once more after the list has unmounted.
    if (!element?.clientHeight) return;
    const { scrollTop, clientHeight, children } = element;
    const known = heights.current;
    [...children].slice(1, -1).forEach((row, index) => {
      known[span.from + index] = (row as HTMLElement).offsetHeight;
    });
    const margin = clientHeight * overscan;
    const all = Array.from({ length: count }, (_, row) => known[row] ?? known[0]);
    const next = spanBetween(scrollTop - margin, scrollTop + clientHeight + margin, all);
    if (!isSame(span, next)) setSpan(next);
  });

  useLayoutEffect(() => {
    const { scrollHeight, clientHeight } = list.current!;
    if (scrollHeight <= clientHeight) updateSpan(0);
  }, []);

  useEffect(() => {
    const { firstElementChild, lastElementChild } = list.current!;
    const observer = new IntersectionObserver(
      (ends) => {
        if (ends.some(({ isIntersecting }) => isIntersecting)) updateSpan(maxOverscan);
      },
      { root: list.current, rootMargin: `${minOverscan * 100}% 0px` },
    );
    observer.observe(firstElementChild!);
    observer.observe(lastElementChild!);
    return () => observer.disconnect();
  }, [count, span]);

  return (
    <div
      ref={list}
      role="list"
      // Allows keyboard scrolling when the rows have nothing to focus.
      tabIndex={0}
      data-testid={testID}
      style={{ ...styles.list, paddingBlock: paddingVertical }}
    >
      <div style={{ height: span.above }} />
      {data.slice(span.from, span.to).map((item, index) => (
        <Row
          key={keyExtractor(item, span.from + index)}
          item={item}
          position={span.from + index + 1}
          count={count}
          renderItem={renderItem}
        />
      ))}
      <div style={{ height: span.below }} />
    </div>
  );
};

/**
 * Rows stay in DOM order for keyboard and screen reader users. There is no scroll handler: an
 * IntersectionObserver reports when the viewport nears the end of the rendered range.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => <Rows key={props.resetKey} {...props} />;

const styles = {
  // A separate compositor layer avoids repaints while scrolling.
  list: { flex: 1, overflowY: 'auto', willChange: 'transform', outlineOffset: -2 },
  row: { contain: 'layout' },
} satisfies Record<string, CSSProperties>;
