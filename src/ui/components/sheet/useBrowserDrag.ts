import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';

import { closestScroller } from '@ui/scroll/closestScroller';

import type { SheetFrameProps } from './sheetFrameProps';
import { nearestSnapIndex } from './snapHeights';

type Motion = Pick<SheetFrameProps, 'heights' | 'position' | 'canClose' | 'onPositionChange' | 'onClose'>;

interface Drag {
  x: number;
  y: number;
  target: EventTarget | null;
  isMouse: boolean;
  /**
   * Undefined until the pointer has moved; then true if the sheet handles the gesture, false if the browser does.
   */
  isSheetDrag?: boolean;
  offset: number;
  speed: number;
  time: number;
}

/** Shorter movements are still presses. */
const slop = 8;

/** Suppresses the click event fired at the end of a drag. */
const swallowClick = () => {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
};

/**
 * Drags the sheet by touch or mouse. While the sheet is fully expanded, scrollable content handles its own
 * touches, except for a pull down from the top.
 */
export const useBrowserDrag = (frame: RefObject<HTMLDivElement | null>, motion: Motion) => {
  const { heights, position, canClose, onPositionChange, onClose } = motion;
  const drag = useRef<Drag>(undefined);

  const isForSheet = ({ x, y, target, isMouse }: Drag, toX: number, toY: number) => {
    if (Math.abs(toX - x) > Math.abs(toY - y)) return false;
    const scroller = frame.current && closestScroller(target as Element, frame.current);
    // Dragging the mouse over an input should select text.
    if (isMouse) return !scroller && !(target as Element).closest('input, textarea');
    if (!scroller) return true;
    return position > 0 || (toY > y && scroller.scrollTop <= 0);
  };

  const start = (x: number, y: number, target: EventTarget | null, isMouse = false) => {
    drag.current = { x, y, target, isMouse, offset: 0, speed: 0, time: performance.now() };
  };

  /** Returns true if the sheet handled the move, in which case the browser must not scroll. */
  const follow = (x: number, y: number): boolean => {
    const current = drag.current;
    if (!current || !frame.current) return false;
    if (current.isSheetDrag === undefined && Math.hypot(x - current.x, y - current.y) < slop) return false;
    current.isSheetDrag ??= isForSheet(current, x, y);
    if (!current.isSheetDrag) return false;
    // The first points may have selected text.
    if (current.isMouse) getSelection()?.removeAllRanges();
    const shift = heights[0] - heights[position];
    const offset = Math.max(y - current.y, -shift);
    const now = performance.now();
    const speed = (offset - current.offset) / Math.max(now - current.time, 1);
    Object.assign(current, { offset, speed: speed * 1000, time: now });
    frame.current.classList.add('is-dragged');
    frame.current.style.setProperty('--drag', `${offset}px`);
    return true;
  };

  const release = () => {
    const released = drag.current;
    drag.current = undefined;
    if (!released?.isSheetDrag || !frame.current) return;
    // A pause before release means no fling.
    const speed = performance.now() - released.time < 60 ? released.speed : 0;
    const next = nearestSnapIndex(heights, heights[position] - released.offset, speed, canClose);
    frame.current.classList.remove('is-dragged');
    frame.current.style.removeProperty('--drag');
    if (released.isMouse) swallowClick();
    if (next < 0) onClose();
    else if (next !== position) onPositionChange(next);
  };

  const onTouchStart = useEffectEvent(({ touches: [touch, another], target }: TouchEvent) => {
    // A second finger must not end a drag halfway.
    if (!another) start(touch.clientX, touch.clientY, target);
  });
  const onTouchMove = useEffectEvent((event: TouchEvent) => {
    const [touch] = event.touches;
    if (follow(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault();
  });
  const onMouseDown = useEffectEvent(({ clientX, clientY, target, button }: MouseEvent) => {
    // Over an iframe, the page gets no events of the mouse, and the drag would never end.
    const hasFrame = Boolean(frame.current?.querySelector('iframe'));
    if (button === 0 && !hasFrame) start(clientX, clientY, target, true);
  });
  const onMouseMove = useEffectEvent(({ clientX, clientY }: MouseEvent) => follow(clientX, clientY));
  const onDragStart = useEffectEvent((event: DragEvent) => {
    const { current } = drag;
    // Otherwise the browser would drag the selected text, link or image instead of the sheet.
    if (current?.isMouse && isForSheet(current, current.x, current.y)) event.preventDefault();
  });
  const onEnd = useEffectEvent(release);

  useEffect(() => {
    const element = frame.current;
    if (!element) return undefined;
    const stop = new AbortController();
    const { signal } = stop;
    element.addEventListener('touchstart', onTouchStart, { signal, passive: true });
    // React's touch listeners are passive, so they can't prevent scrolling.
    element.addEventListener('touchmove', onTouchMove, { signal, passive: false });
    element.addEventListener('touchend', onEnd, { signal });
    element.addEventListener('touchcancel', onEnd, { signal });
    element.addEventListener('mousedown', onMouseDown, { signal });
    element.addEventListener('dragstart', onDragStart, { signal });
    window.addEventListener('mousemove', onMouseMove, { signal });
    window.addEventListener('mouseup', onEnd, { signal });
    return () => stop.abort();
  }, [frame]);
};
