import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';

import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { topDialog } from '@ui/overlay/topDialog';
import { useOutsidePress } from '@ui/overlay/useOutsidePress';
import { useOverlayBack } from '@ui/overlay/useOverlayBack';
import { Paragraph } from '@ui/primitives/Paragraph';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import { APP_Z_INDEX } from '@ui/theme/zIndex';

import { placeMenu } from './placeMenu';
import type { PopUpMenuItem } from './types';

interface MenuListProps {
  id: string;
  'aria-label'?: string;
  trigger: RefObject<HTMLElement | null>;
  items: readonly PopUpMenuItem[];
  selectedId?: string;
  /** Index of the highlighted item. */
  position: number;
  onMove: (position: number) => void;
  onChoose: (position: number) => void;
  onClose: () => void;
}

const positionMenu = (trigger: HTMLElement, list: HTMLElement) => {
  const window = {
    width: document.documentElement.clientWidth,
    height: document.documentElement.clientHeight,
  };
  const triggerBox = trigger.getBoundingClientRect();
  Object.assign(list.style, {
    minWidth: `${Math.min(triggerBox.width, window.width - 16)}px`,
    maxHeight: 'none',
  });
  const menu = { width: list.offsetWidth, height: list.offsetHeight };
  const { top, left, maxHeight } = placeMenu(triggerBox, menu, window);
  Object.assign(list.style, { top: `${top}px`, left: `${left}px`, maxHeight: `${maxHeight}px` });
};

/** Keeps the list anchored to its trigger on scroll and resize. */
function useAnchoredPosition(trigger: RefObject<HTMLElement | null>, list: RefObject<HTMLElement | null>) {
  useLayoutEffect(() => {
    const place = (event?: Event) => {
      if (trigger.current && list.current && event?.target !== list.current)
        positionMenu(trigger.current, list.current);
    };

    // Popovers render in the top layer, where nothing on the page can cover or clip them.
    list.current?.showPopover?.();
    place();
    window.addEventListener('resize', place);
    window.addEventListener('scroll', place, true);
    return () => {
      window.removeEventListener('resize', place);
      window.removeEventListener('scroll', place, true);
    };
  }, [trigger, list]);
}

export const MenuList = ({
  id,
  'aria-label': label,
  trigger,
  items,
  selectedId,
  position,
  onMove,
  onChoose,
  onClose,
}: MenuListProps) => {
  const list = useRef<HTMLDivElement>(null);
  const theme = useTheme();
  const highlightColor = useIsDarkMode() ? colorTokens.gray3Dark : colorTokens.secondaryBlue;
  useAnchoredPosition(trigger, list);
  useOutsidePress([trigger, list], onClose);
  useOverlayBack(true, onClose);
  useEffect(() => {
    list.current?.children[position]?.scrollIntoView({ block: 'nearest' });
  }, [position]);

  const menu = (
    <div
      ref={list}
      id={id}
      role="listbox"
      aria-label={label}
      popover="manual"
      style={{
        position: 'fixed',
        inset: 'auto',
        zIndex: APP_Z_INDEX.TOAST,
        margin: 0,
        padding: '4px 0',
        boxSizing: 'border-box',
        // Otherwise the space to the right of `left` limits the width.
        width: 'max-content',
        maxWidth: 'calc(100vw - 16px)',
        overflowY: 'auto',
        border: `1px solid ${theme.cardBorderColor}`,
        borderRadius: 8,
        background: theme.cardBackground,
        boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
      }}
      // Keep focus on the trigger.
      onMouseDown={(event) => event.preventDefault()}
    >
      {items.map((item, index) => (
        <div
          key={item.id}
          id={`${id}-${index}`}
          role="option"
          aria-selected={item.id === selectedId}
          style={{
            display: 'flex',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: 12,
            minHeight: 44,
            boxSizing: 'border-box',
            padding: '8px 12px',
            cursor: 'pointer',
            background: index === position ? highlightColor : undefined,
          }}
          onPointerMove={() => onMove(index)}
          onClick={() => onChoose(index)}
        >
          <Paragraph flexShrink={1} fontWeight={item.id === selectedId ? '700' : '400'}>
            {item.title}
          </Paragraph>
          {item.id === selectedId && <CheckmarkIcon />}
        </div>
      ))}
    </div>
  );
  // Safari 16 and Firefox 115 have no popovers, so there the menu has to leave what could cover or clip it.
  return 'showPopover' in HTMLElement.prototype ? menu : createPortal(menu, topDialog());
};
