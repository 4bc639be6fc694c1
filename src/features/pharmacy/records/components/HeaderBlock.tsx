import { type BoxProps, Column } from '@ui/primitives/Box';

/** The summary at the top of a detail screen. */
export const HeaderBlock = (props: BoxProps) => (
  <Column bg="$cardBackground" borderBottomWidth={1} borderColor="$cardBorderColor" p={20} {...props} />
);
