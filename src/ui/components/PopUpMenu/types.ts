import type { ReactNode } from 'react';

export interface PopUpMenuItem {
  id: string;
  /** May have a second line. */
  title: string;
}

export interface PopUpMenuProps {
  items: readonly PopUpMenuItem[];
  /** The item that is marked. */
  chosenId?: string;
  /** Called also for the item that is marked already. */
  onChoose: (id: string) => void;
  /** What is chosen here, such as "Distance". */
  'aria-label'?: string;
  /** What the face shows, for those who listen to it. */
  valueText?: string;
  /** The face: a press on it opens the menu. */
  children: ReactNode;
  testID?: string;
}
