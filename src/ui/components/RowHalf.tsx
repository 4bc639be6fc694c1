import { Column, type BoxProps } from '@ui/primitives/Box';
import { useTextScale } from '@ui/theme/textScale';

/** Half of a wrapping row. On a narrow phone or with large text, the halves stack rather than break words. */
export const RowHalf = (props: BoxProps) => (
  <Column flexGrow={1} flexShrink={1} flexBasis={135 * useTextScale()} {...props} />
);
