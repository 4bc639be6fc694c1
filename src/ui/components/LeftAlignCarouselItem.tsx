import { Column, type BoxProps } from '@ui/primitives/Box';

export const LeftAlignCarouselItem = ({ ml = 16, ...props }: BoxProps) => (
  <Column flexGrow={1} ml={ml} {...props} />
);
