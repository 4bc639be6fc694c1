import type { ReactNode } from 'react';

export interface SheetFrameProps {
  isOpen: boolean;
  /** Snap point heights, largest first. */
  heights: readonly number[];
  position: number;
  /** Whether dragging below the lowest snap point calls `onClose`. */
  canClose: boolean;
  /** On phones, only touches that start within this distance of the top drag the sheet. */
  dragHeight?: number;
  onPositionChange: (position: number) => void;
  onClose: () => void;
  /** What Android's back key, the browser's back button and Escape do. */
  onBack?: () => void;
  /** Accessibility label, used when there is no enclosing modal to provide one. */
  'aria-label'?: string;
  /** Backdrop that dims the screen behind the sheet. */
  overlay?: { color: string; testID: string };
  children: ReactNode;
}
