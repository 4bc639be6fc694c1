import type { BoxProps } from '@ui/primitives/Box';

export interface PageIndicatorProps extends BoxProps {
  /** From 1. */
  activePage: number;
  totalPageCount: number;
  /** A member who can't swipe asks for the page before (-1) or after (1). */
  onTurn: (step: number) => void;
}
