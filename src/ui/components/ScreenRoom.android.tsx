import { KeyboardRoom } from '@ui/primitives/KeyboardRoom';

import type { ScreenRoomProps } from './ScreenRoom';

/** Android doesn't shrink an application that draws behind the system's bars when the keyboard opens. */
export const ScreenRoom = ({ children }: ScreenRoomProps) => <KeyboardRoom>{children}</KeyboardRoom>;
