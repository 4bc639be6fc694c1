import type { ReactNode } from 'react';

export interface SheetFrameProps {
  isOpen: boolean;
  /** The heights at which the sheet rests, the greatest first. */
  heights: readonly number[];
  position: number;
  /** Dragged below its lowest point, the sheet asks to be closed. */
  canClose: boolean;
  onPositionChange: (position: number) => void;
  onClose: () => void;
  /** What the sheet is called where no window around it says so. */
  'aria-label'?: string;
  /** Dims what lies behind. */
  overlay?: { color: string; testID: string };
  children: ReactNode;
}
