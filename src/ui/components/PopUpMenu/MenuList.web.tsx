import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { Paragraph } from '@ui/primitives/Paragraph';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';

import { placeMenu } from './placeMenu';
import type { PopUpMenuItem } from './types';

interface MenuListProps {
  id: string;
  'aria-label'?: string;
  face: RefObject<HTMLElement | null>;
  items: readonly PopUpMenuItem[];
  chosenId?: string;
  /** The item that the keys have reached. */
  position: number;
  onMove: (position: number) => void;
  onChoose: (position: number) => void;
  onClose: () => void;
}

const layMenu = (face: HTMLElement, list: HTMLElement) => {
  const window = {
    width: document.documentElement.clientWidth,
    height: document.documentElement.clientHeight,
  };
  const faceBox = face.getBoundingClientRect();
  Object.assign(list.style, {
    minWidth: `${Math.min(faceBox.width, window.width - 16)}px`,
    maxHeight: 'none',
  });
  const menu = { width: list.offsetWidth, height: list.offsetHeight };
  const { top, left, maxHeight } = placeMenu(faceBox, menu, window);
  Object.assign(list.style, { top: `${top}px`, left: `${left}px`, maxHeight: `${maxHeight}px` });
};

/** Keeps the list beside its face while the page scrolls or the window changes. */
function usePlace(face: RefObject<HTMLElement | null>, list: RefObject<HTMLElement | null>) {
  useLayoutEffect(() => {
    const place = (event?: Event) => {
      if (face.current && list.current && event?.target !== list.current) layMenu(face.current, list.current);
    };

    // The browser's top layer: nothing on the page can cover or cut the list there.
    list.current?.showPopover();
    place();
    window.addEventListener('resize', place);
    window.addEventListener('scroll', place, true);
    return () => {
      window.removeEventListener('resize', place);
      window.removeEventListener('scroll', place, true);
    };
  }, [face, list]);
}

function useOutsidePress(parts: RefObject<HTMLElement | null>[], onPress: () => void) {
  useEffect(() => {
    const onPointerDown = ({ target }: PointerEvent) => {
      if (!parts.some(({ current }) => current?.contains(target as Node))) onPress();
    };
    document.addEventListener('pointerdown', onPointerDown, true);
    return () => document.removeEventListener('pointerdown', onPointerDown, true);
  });
}

export const MenuList = ({
  id,
  'aria-label': label,
  face,
  items,
  chosenId,
  position,
  onMove,
  onChoose,
  onClose,
}: MenuListProps) => {
  const list = useRef<HTMLDivElement>(null);
  const theme = useTheme();
  const reachedColor = useIsDarkMode() ? colorTokens.gray3Dark : colorTokens.secondaryBlue;
  usePlace(face, list);
  useOutsidePress([face, list], onClose);
  useEffect(() => {
    list.current?.children[position]?.scrollIntoView({ block: 'nearest' });
  }, [position]);

  return (
    <div
      ref={list}
      id={id}
      role="listbox"
      aria-label={label}
      popover="manual"
      style={{
        inset: 'auto',
        margin: 0,
        padding: '4px 0',
        boxSizing: 'border-box',
        maxWidth: 'calc(100vw - 16px)',
        overflowY: 'auto',
        border: `1px solid ${theme.cardBorderColor}`,
        borderRadius: 8,
        background: theme.cardBackground,
        boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
      }}
      // The focus stays on the face.
      onMouseDown={(event) => event.preventDefault()}
    >
      {items.map((item, index) => (
        <div
          key={item.id}
          id={`${id}-${index}`}
          role="option"
          aria-selected={item.id === chosenId}
          style={{
            display: 'flex',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: 12,
            minHeight: 44,
            boxSizing: 'border-box',
            padding: '8px 12px',
            cursor: 'pointer',
            background: index === position ? reachedColor : undefined,
          }}
          onPointerMove={() => onMove(index)}
          onClick={() => onChoose(index)}
        >
          <Paragraph flexShrink={1} fontWeight={item.id === chosenId ? '700' : '400'}>
            {item.title}
          </Paragraph>
          {item.id === chosenId && <CheckmarkIcon />}
        </div>
      ))}
    </div>
  );
};
