import type { ReactNode } from 'react';

import { KeyboardRoom } from '@ui/primitives/KeyboardRoom';

export interface ScreenRoomProps {
  /** The screen's body is the frame's own scroll view. */
  scrolls: boolean;
  children: ReactNode;
}

/** Leaves the keyboard its room below a screen. The scroll views of iOS bring the field above it themselves. */
export const ScreenRoom = ({ scrolls, children }: ScreenRoomProps) => (
  <KeyboardRoom isNeeded={!scrolls}>{children}</KeyboardRoom>
);
