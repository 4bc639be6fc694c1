import type { ReactNode } from 'react';

export interface ScreenRoomProps {
  /** The screen's body is the frame's own scroll view. */
  scrolls: boolean;
  children: ReactNode;
}

/** Where the keyboard leaves room for a screen; the browser sees to that by itself. */
export const ScreenRoom = ({ children }: ScreenRoomProps) => children;
