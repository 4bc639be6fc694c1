import type { ReactNode } from 'react';

export interface OverlayProps {
  isVisible: boolean;
  /** Escape and the phone's back action ask for this. Without it the window stays until its owner hides it. */
  onClose?: () => void;
  /** A press beside the content closes too. */
  closesOnOutsidePress?: boolean;
  /** What the window is called when it opens; usually its title. */
  'aria-label'?: string;
  /** The `id` of the text that is read after the name. Phones read the whole window. */
  'aria-describedby'?: string;
  role?: 'dialog' | 'alertdialog';
  /** The colour over the screen behind. */
  backdropColor?: string;
  testID?: string;
  children: ReactNode;
}

export const defaultBackdrop = 'rgba(0,0,0,0.5)';
