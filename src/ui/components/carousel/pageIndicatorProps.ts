import type { BoxProps } from '@ui/primitives/Box';

export interface PageIndicatorProps extends BoxProps {
  /** 1-based. */
  activePage: number;
  totalPageCount: number;
  /** Requests the previous (-1) or next (1) page without a swipe. */
  onPageStep: (step: number) => void;
}
