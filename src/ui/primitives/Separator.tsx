import { Column, type BoxProps } from './Box';

/** A thin line between rows; `borderColor` changes its colour. */
export const Separator = ({ borderColor = '$cardBorderColor', ...props }: BoxProps) => (
  <Column role="none" alignSelf="stretch" borderBottomWidth={1} borderColor={borderColor} {...props} />
);
