import { type CSSProperties, type KeyboardEvent, type RefObject, useEffect, useRef } from 'react';

import { useBackHandler } from '@ui/overlay/useBackHandler';
import { animations } from '@ui/theme/animations';
import { maxAppWidth } from '@ui/theme/useAppDimensions';

import type { SheetFrameProps } from './sheetFrameProps';
import { springTransition } from './springTransition';
import { useBrowserDrag } from './useBrowserDrag';

const move = springTransition(animations.sheetFrame);

const css = `
.sheet-overlay { position: absolute; inset: 0; pointer-events: auto; opacity: 0; transition: opacity ${move}; }
.sheet { position: absolute; inset: auto 0 0; max-width: ${maxAppWidth}px; margin: 0 auto; display: flex; flex-direction: column;
  pointer-events: auto; transform: translateY(calc(var(--shift) + var(--drag, 0px))); transition: transform ${move}; }
.sheet:focus-visible { outline: 0; }
.sheet-overlay.is-open { opacity: 1; }
.sheet.is-dragged { transition: none; user-select: none; cursor: grabbing; }
@starting-style { .sheet-overlay.is-open { opacity: 0; } .sheet.is-open { transform: translateY(100%); } }
@media (prefers-reduced-motion: reduce) { .sheet, .sheet-overlay { transition: none; } }
`;

/** A dismissible sheet takes focus while open and restores it on close. */
const useFocusWhileOpen = (frame: RefObject<HTMLElement | null>, isActive: boolean) =>
  useEffect(() => {
    if (!isActive) return undefined;
    const before = document.activeElement;
    frame.current?.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [frame, isActive]);

/** A sheet's controls can change with its position. If the focused one has gone, the sheet takes the focus. */
const useFocusAfterMove = (frame: RefObject<HTMLElement | null>, position: number) => {
  const previous = useRef(position);
  useEffect(() => {
    const isFocusLost = previous.current !== position && document.activeElement === document.body;
    if (isFocusLost) frame.current?.focus({ preventScroll: true });
    previous.current = position;
  }, [frame, position]);
};

/** See SheetFrame.tsx. */
export const SheetFrame = ({
  isOpen,
  overlay,
  children,
  onBack,
  'aria-label': label,
  ...motion
}: SheetFrameProps) => {
  const { heights, position, canClose, onClose } = motion;
  const frame = useRef<HTMLDivElement>(null);
  // With an overlay, the enclosing modal handles focus, Escape and the dialog role.
  const isStandalone = !overlay && canClose;
  // A sheet that never closes is a part of the page.
  const role = canClose ? 'dialog' : 'region';
  useFocusWhileOpen(frame, isOpen && isStandalone);
  useFocusAfterMove(frame, position);
  useBackHandler(isOpen && onBack !== undefined, onBack);
  const goBackWithEscape = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') onBack?.();
  };
  useBrowserDrag(frame, motion);
  const shift = isOpen ? `${heights[0] - heights[position]}px` : '100%';
  const openClass = isOpen ? 'is-open' : '';

  return (
    <>
      <style href="sheet" precedence="default">
        {css}
      </style>
      {overlay ? (
        <div
          className={`sheet-overlay ${openClass}`}
          data-testid={overlay.testID}
          style={{ backgroundColor: overlay.color }}
          onClick={isOpen ? onClose : undefined}
        />
      ) : null}
      <div
        ref={frame}
        role={!overlay && label ? role : undefined}
        aria-label={overlay ? undefined : label}
        tabIndex={-1}
        onKeyDown={onBack && goBackWithEscape}
        className={`sheet ${openClass}`}
        style={{ height: heights[0], '--shift': shift } as CSSProperties}
      >
        {children}
      </div>
    </>
  );
};
