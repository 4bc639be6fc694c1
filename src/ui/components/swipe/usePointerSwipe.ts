import { type DOMAttributes, useRef, useState } from 'react';

interface PointerSwipeOptions {
  /** The row's offset after the pointer has moved this far. */
  offsetAfter: (travel: number) => number;
  onRelease: (offset: number) => void;
  /** If given, a tap calls this instead of reaching the row's content. */
  onTap?: () => void;
}

/** Shorter movements are still presses. */
const slop = 8;

/** The props of the row's main element. A mouse swipes the row by a button with them, and selects text elsewhere. */
export const rowHandle: object = { dataSet: { rowHandle: 'true' } };

/** Horizontal dragging by touch, pen or mouse in the browser. */
export function usePointerSwipe({ offsetAfter, onRelease, onTap }: PointerSwipeOptions) {
  const start = useRef<{ x: number; y: number }>(undefined);
  const wasDragged = useRef(false);
  const suppressClick = useRef(false);
  const [draggedOffset, setDraggedOffset] = useState<number>();

  const end = () => {
    start.current = undefined;
    setDraggedOffset(undefined);
    wasDragged.current = false;
  };

  const handlers: DOMAttributes<HTMLElement> = {
    onPointerDown: ({ button, isPrimary, pointerType, target, clientX, clientY }) => {
      // A second finger starts a pinch.
      if (!isPrimary) return end();
      suppressClick.current = false;
      const canSwipe =
        pointerType !== 'mouse' || onTap || (target as Element).closest('button[data-row-handle]');
      start.current = button === 0 && canSwipe ? { x: clientX, y: clientY } : undefined;
    },
    onPointerMove: ({ buttons, clientX, clientY, currentTarget, pointerId }) => {
      if (!start.current || buttons === 0) return;
      const travel = clientX - start.current.x;
      if (!wasDragged.current) {
        if (Math.abs(travel) < Math.max(slop, Math.abs(clientY - start.current.y))) return;
        wasDragged.current = true;
        currentTarget.setPointerCapture(pointerId);
      }
      getSelection()?.removeAllRanges();
      setDraggedOffset(offsetAfter(travel));
    },
    onPointerUp: ({ clientX }) => {
      if (!start.current) return;
      suppressClick.current = wasDragged.current || !!onTap;
      // Not on click: browsers fire none for the tap that ends a fling.
      if (wasDragged.current) onRelease(offsetAfter(clientX - start.current.x));
      else onTap?.();
      end();
    },
    onPointerCancel: end,
    // Otherwise the browser would drag a link, instead of swiping the row or selecting the link's text. Selected text
    // can still be dragged: the target is a text node then.
    onDragStart: (event) => {
      if (event.nativeEvent.target instanceof Element) event.preventDefault();
    },
    onClickCapture: (event) => {
      // Clicks from the keyboard or a screen reader have a `detail` of 0.
      if (!suppressClick.current || event.detail === 0) return;
      event.stopPropagation();
      // A link would open nevertheless.
      event.preventDefault();
    },
  };
  return { draggedOffset, handlers };
}
