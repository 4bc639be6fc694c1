import type { BoxProps } from '@ui/primitives/Box';

export interface PageIndicatorProps extends BoxProps {
  /** From 1. */
  activePage: number;
  totalPageCount: number;
  /** A member who can't swipe asks for this page. */
  onPageRequest: (page: number) => void;
}
