import { type CSSProperties, type KeyboardEvent, useRef } from 'react';
import { Dimensions } from 'react-native';

import { useOverlayBack } from '@ui/overlay/useOverlayBack';
import { animations } from '@ui/theme/animations';
import { maxAppWidth } from '@ui/theme/useAppDimensions';

import type { SheetFrameProps } from './sheetFrameProps';
import { springTransition } from './springTransition';
import { useBrowserDrag } from './useBrowserDrag';
import { useSheetFocus } from './useSheetFocus';

const move = springTransition(animations.sheetFrame);

/** The overlay covers the whole window, and the sheet only the app's column. */
const css = `
.sheet-overlay { position: fixed; inset: 0; pointer-events: auto; opacity: 0; transition: opacity ${move}; }
.sheet { position: absolute; inset: auto 0 0; max-width: ${maxAppWidth}px; margin: 0 auto; display: flex; flex-direction: column;
  pointer-events: auto; transform: translateY(calc(var(--shift) + var(--drag, 0px))); transition: transform ${move}; }
.sheet:focus-visible { outline: 0; }
.sheet-overlay.is-open { opacity: 1; }
.sheet.is-dragged { transition: none; user-select: none; cursor: grabbing; }
@starting-style { .sheet-overlay.is-open { opacity: 0; } .sheet.is-open { transform: translateY(100%); } }
@media (prefers-reduced-motion: reduce) { .sheet, .sheet-overlay { transition: none; } }
`;

/** See SheetFrame.tsx. */
export const SheetFrame = (props: SheetFrameProps) => {
  const { isOpen, heights, position, overlay, canClose, children, onClose, onBack } = props;
  const label = props['aria-label'];
  const frame = useRef<HTMLDivElement>(null);
  const visibleHeight = isOpen ? heights[position] : 0;
  const onFocus = useSheetFocus(frame, { ...props, visibleHeight });
  useBrowserDrag(frame, props);
  const coversScreen = visibleHeight >= Dimensions.get('window').height;
  // A sheet that never closes is a part of the page, unless it covers the rest.
  const role = canClose || coversScreen ? 'dialog' : 'region';
  useOverlayBack(isOpen && onBack !== undefined, onBack);
  const goBackWithEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    // The screen below must not close too.
    event.preventDefault();
    onBack?.();
  };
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
        data-height={visibleHeight}
        tabIndex={-1}
        onFocus={onFocus}
        // With an overlay, the enclosing modal handles Escape and the dialog role.
        onKeyDown={onBack && goBackWithEscape}
        className={`sheet ${openClass}`}
        style={{ height: heights[0], '--shift': shift } as CSSProperties}
      >
        {children}
      </div>
    </>
  );
};
