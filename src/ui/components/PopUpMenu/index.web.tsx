import { type KeyboardEvent, useId, useRef, useState } from 'react';

import { MenuList } from './MenuList.web';
import { nextPosition } from './menuKeys';
import type { PopUpMenuProps } from './types';

/** Keystrokes within this many milliseconds form one type-ahead query. */
const typeAheadTimeout = 700;

/**
 * Custom menu for web. Focus stays on the trigger, so it never needs restoring and the menu also works inside
 * a dialog.
 */
export const PopUpMenu = ({
  items,
  selectedId,
  onChoose,
  'aria-label': label,
  children,
  testID,
}: PopUpMenuProps) => {
  const id = useId();
  const trigger = useRef<HTMLDivElement>(null);
  const typed = useRef({ text: '', at: 0 });
  const [position, setPosition] = useState<number>();
  const isOpen = position !== undefined;

  const open = () => {
    if (items.length > 0)
      setPosition(
        Math.max(
          0,
          items.findIndex((item) => item.id === selectedId),
        ),
      );
  };
  const close = () => setPosition(undefined);
  const choose = (index: number) => {
    close();
    onChoose(items[index].id);
  };

  const type = (key: string): string => {
    const now = Date.now();
    const text = now - typed.current.at < typeAheadTimeout ? typed.current.text + key : key;
    typed.current = { text, at: now };
    return text;
  };

  /** What the key does in this menu, if anything. */
  const actionOf = (key: string): (() => void) | undefined => {
    if (key === 'Escape') return isOpen ? close : undefined;
    if (key === 'Enter' || key === ' ') return isOpen ? () => choose(position) : open;

    const isLetter = key.length === 1;
    const next = nextPosition(key, isLetter ? type(key) : '', items, position ?? -1);
    // Undefined for a key without a meaning, and -1 if the menu is closed and no item begins with the typed text.
    if (next === undefined || next < 0) return undefined;
    return isOpen || isLetter ? () => setPosition(next) : open;
  };

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    if (event.key === 'Tab') return close();
    const act = actionOf(event.key);
    if (!act) return;
    event.preventDefault();
    event.stopPropagation();
    act();
  };

  return (
    <div style={{ display: 'flex', flexDirection: 'column' }}>
      <div
        ref={trigger}
        role="combobox"
        tabIndex={0}
        aria-label={label}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={isOpen ? id : undefined}
        aria-activedescendant={isOpen ? `${id}-${position}` : undefined}
        data-testid={testID}
        style={{ display: 'flex', flexDirection: 'column', cursor: 'pointer', borderRadius: 8 }}
        onClick={isOpen ? close : open}
        onKeyDown={onKeyDown}
        onBlur={close}
      >
        {children}
      </div>
      {isOpen && (
        <MenuList
          id={id}
          aria-label={label}
          trigger={trigger}
          items={items}
          selectedId={selectedId}
          position={position}
          onMove={setPosition}
          onChoose={choose}
          onClose={close}
        />
      )}
    </div>
  );
};
