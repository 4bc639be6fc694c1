import type { ReactNode } from 'react';

export interface OverlayProps {
  isVisible: boolean;
  /** Called on Escape or the native back action. If omitted, only the parent can close the modal. */
  onClose?: () => void;
  /** Also close on a backdrop press. */
  closesOnOutsidePress?: boolean;
  /** Accessibility label announced when the modal opens; usually its title. */
  'aria-label'?: string;
  /** `id` of the description announced after the label. Web only: native reads the whole modal. */
  'aria-describedby'?: string;
  role?: 'dialog' | 'alertdialog';
  /** Color of the backdrop that covers the screen. */
  backdropColor?: string;
  testID?: string;
  children: ReactNode;
}

export const defaultBackdrop = 'rgba(0,0,0,0.5)';
