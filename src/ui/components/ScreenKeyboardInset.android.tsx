import { KeyboardInset } from '@ui/primitives/KeyboardInset';

import type { ScreenKeyboardInsetProps } from './ScreenKeyboardInset';

/** Android doesn't resize an edge-to-edge app when the keyboard opens. */
export const ScreenKeyboardInset = ({ children }: ScreenKeyboardInsetProps) => (
  <KeyboardInset>{children}</KeyboardInset>
);
