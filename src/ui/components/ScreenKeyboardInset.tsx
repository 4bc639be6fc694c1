import type { ReactNode } from 'react';

import { KeyboardInset } from '@ui/primitives/KeyboardInset';

export interface ScreenKeyboardInsetProps {
  /** Whether the body is wrapped in `BaseScreen`'s scroll view. */
  scrolls: boolean;
  children: ReactNode;
}

/** Adds a keyboard inset below a screen. iOS scroll views keep the focused field visible themselves. */
export const ScreenKeyboardInset = ({ scrolls, children }: ScreenKeyboardInsetProps) => (
  <KeyboardInset enabled={!scrolls}>{children}</KeyboardInset>
);
