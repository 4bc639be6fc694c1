import { KeyboardRoom } from '@ui/primitives/KeyboardRoom';

import type { ScreenRoomProps } from './ScreenRoom';

/** The scroll views of iOS bring the field above the keyboard themselves. */
export const ScreenRoom = ({ scrolls, children }: ScreenRoomProps) => (
  <KeyboardRoom isNeeded={!scrolls}>{children}</KeyboardRoom>
);
