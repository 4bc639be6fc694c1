import { memo, type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { LongListProps } from './longListProps';

/** The rows that are drawn, and the room that the others take. */
interface Span {
  from: number;
  to: number;
  above: number;
  below: number;
}

/** They fill a phone, so that a list opens before it draws what lies below the fold. */
const firstRows = 3;

/** In heights of the list: fewer rows around those in view call for new ones … */
const leastAround = 1;
/** … and then so many are there. A few rows at once cost less than each by itself. */
const mostAround = 2;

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

/** Whoever scrolls with the keyboard goes on doing so when the row that had the focus is taken away. */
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

const Rows = <Item,>({ data, keyExtractor, renderItem, paddingVertical, testID }: LongListProps<Item>) => {
  const [span, setSpan] = useState<Span>({ from: 0, to: firstRows, above: 0, below: 0 });
  const list = useRef<HTMLDivElement>(null);
  const heights = useRef<number[]>([]);
  const count = data.length;

  const draw = (around: number) => {
    const { scrollTop, clientHeight, children } = list.current!;
    // A screen that another one covers has no size.
    if (clientHeight === 0) return;
    const known = heights.current;
    [...children].slice(1, -1).forEach((row, index) => {
      known[span.from + index] = (row as HTMLElement).offsetHeight;
    });
    const room = clientHeight * around;
    const all = Array.from({ length: count }, (_, row) => known[row] ?? known[0]);
    const next = spanBetween(scrollTop - room, scrollTop + clientHeight + room, all);
    if (!isSame(span, next)) setSpan(next);
  };

  useLayoutEffect(() => {
    const { scrollHeight, clientHeight } = list.current!;
    if (scrollHeight <= clientHeight) draw(0);
  }, []);

  useEffect(() => {
    const { firstElementChild, lastElementChild } = list.current!;
    const watcher = new IntersectionObserver(
      (ends) => {
        if (ends.some(({ isIntersecting }) => isIntersecting)) draw(mostAround);
      },
      { root: list.current, rootMargin: `${leastAround * 100}% 0px` },
    );
    watcher.observe(firstElementChild!);
    watcher.observe(lastElementChild!);
    return () => watcher.disconnect();
  }, [count, span]);

  return (
    <div
      ref={list}
      role="list"
      tabIndex={-1}
      data-testid={testID}
      style={{ ...styles.list, paddingBlock: paddingVertical }}
    >
      <div style={{ height: span.above }} />
      {data.slice(span.from, span.to).map((item, index) => (
        <Row
          key={keyExtractor(item)}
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
 * The rows stand in the page in their order, for the keyboard and for those who listen. Nothing is worked out while
 * the list scrolls: the browser tells when its drawn part comes to an end.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => <Rows key={props.subject} {...props} />;

const styles = {
  // On a layer of its own it scrolls without being painted anew.
  list: { flex: 1, overflowY: 'auto', willChange: 'transform', outlineOffset: -2 },
  row: { contain: 'layout' },
} satisfies Record<string, CSSProperties>;
