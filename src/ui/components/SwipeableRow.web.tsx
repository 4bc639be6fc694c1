import { type CSSProperties, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useOutsidePress } from '@ui/overlay/useOutsidePress';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { SwipeActionContent } from './swipe/SwipeActionContent';
import {
  defaultActionWidth,
  fullSwipeDistance,
  type SwipeableRowProps,
  type SwipeAction,
} from './swipe/swipeableRowProps';
import { rowHandle, usePointerSwipe } from './swipe/usePointerSwipe';

/** In ms. */
const slideDuration = 200;

/** See SwipeableRow.tsx. Here the buttons follow the row in tab order, and keyboard focus reveals them. */
export function SwipeableRow({
  leftAction,
  rightAction,
  actionWidth = defaultActionWidth,
  friction = 1,
  onClose,
  children,
  ref,
  testID,
}: SwipeableRowProps) {
  const theme = useTheme();
  const duration = useReducedMotion() ? 0 : slideDuration;
  const root = useRef<HTMLDivElement>(null);
  const [restingOffset, setRestingOffset] = useState(0);
  const isOpen = restingOffset !== 0;

  const latestOnClose = useRef(onClose);
  useEffect(() => {
    latestOnClose.current = onClose;
  });
  const close = () => {
    setRestingOffset(0);
    const { current: row } = root;
    // A hidden button must not keep the focus.
    if (row && document.activeElement?.parentElement === row) {
      const handle = row.querySelector<HTMLElement>('[data-row-handle]');
      // A handle that isn't a button can get the focus only with a `tabindex`. Its `tabIndex` of -1 adds no tab stop.
      handle?.setAttribute('tabindex', String(handle.tabIndex));
      handle?.focus();
    }
    setTimeout(() => latestOnClose.current?.(), duration);
  };
  useImperativeHandle(ref, () => ({ close }));

  useOutsidePress([root], isOpen ? close : undefined);

  const run = (action: SwipeAction, handler = action.onPress) => {
    handler();
    if (!action.keepOpen) close();
  };
  const reach = (action?: SwipeAction) => (action?.onFullSwipe ? Infinity : action ? actionWidth : 0);
  const { draggedOffset, handlers } = usePointerSwipe({
    offsetAfter: (travel) =>
      Math.max(-reach(rightAction), Math.min(reach(leftAction), restingOffset + travel / friction)),
    onRelease: (released) => {
      const action = released > 0 ? leftAction : rightAction;
      if (!action || Math.abs(released) < actionWidth / 2) return close();
      setRestingOffset(Math.sign(released) * actionWidth);
      if (Math.abs(released) > fullSwipeDistance && action.onFullSwipe) run(action, action.onFullSwipe);
    },
    onTap: isOpen ? close : undefined,
  });
  const offset = draggedOffset ?? restingOffset;
  const transition = draggedOffset === undefined ? `all ${duration}ms ease-out` : 'none';

  // Most rows of a long list are never swiped, so their buttons stay empty until then.
  const [hasMoved, setHasMoved] = useState(false);
  if (offset !== 0 && !hasMoved) setHasMoved(true);

  const renderSide = (side: 'left' | 'right', action?: SwipeAction) => {
    const sign = side === 'left' ? 1 : -1;
    return (
      action && (
        <button
          type="button"
          aria-label={action.label}
          data-testid={action.testID}
          onClick={() => run(action)}
          style={{
            ...styles.side,
            [side]: 0,
            flexDirection: side === 'left' ? 'row' : 'row-reverse',
            width: Math.max(actionWidth, offset * sign),
            backgroundColor: resolveColor(action.backgroundColor, theme),
            outlineColor: resolveColor(action.textColor ?? '$actionColorText', theme),
            // Not `visibility`, which would take the button out of the tab order.
            opacity: offset * sign > 0 ? 1 : 0,
            transition,
          }}
          onFocus={({ target }) => target.matches(':focus-visible') && setRestingOffset(sign * actionWidth)}
          onBlur={() => isOpen && close()}
        >
          {hasMoved ? <SwipeActionContent action={action} width={actionWidth} /> : null}
        </button>
      )
    );
  };

  return (
    <div ref={root} data-testid={testID} style={styles.root}>
      <div {...handlers} style={{ ...styles.row, transform: `translateX(${offset}px)`, transition }}>
        {children(rowHandle)}
      </div>
      {renderSide('left', leftAction)}
      {renderSide('right', rightAction)}
    </div>
  );
}

const styles = {
  root: { position: 'relative', overflow: 'clip', isolation: 'isolate' },
  row: {
    position: 'relative',
    zIndex: 1,
    display: 'flex',
    flexDirection: 'column',
    touchAction: 'pan-y pinch-zoom',
  },
  // The inset keeps the color from showing around the row at fractional heights.
  side: {
    position: 'absolute',
    top: 0.5,
    height: 'calc(100% - 1px)',
    display: 'flex',
    alignItems: 'center',
    padding: 0,
    border: 0,
    outlineOffset: -4,
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;
