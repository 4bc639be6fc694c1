import type { ReactNode } from 'react';

export interface PopUpMenuItem {
  id: string;
  /** May have a second line. */
  title: string;
}

export interface PopUpMenuProps {
  items: readonly PopUpMenuItem[];
  /** The selected item. */
  selectedId?: string;
  /** Also called when the item is already selected. */
  onChoose: (id: string) => void;
  /** Accessibility label, such as "Distance". */
  'aria-label'?: string;
  /** The trigger's displayed value, for screen readers. */
  valueText?: string;
  /** The trigger that opens the menu. */
  children: ReactNode;
  testID?: string;
}
