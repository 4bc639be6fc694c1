import { Row, type BoxProps } from '@ui/primitives/Box';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

/**
 * A label and its value or link, at the two ends of a row. If the text is large, what doesn't fit beside the label moves
 * below it. The label needs `flexShrink={1}`; `flex={1}` would take the whole row.
 */
export const SpreadRow = (props: BoxProps) => (
  <Row
    flexWrap={useActiveTheme().isTextLarge ? 'wrap' : 'nowrap'}
    justifyContent="space-between"
    columnGap={12}
    {...props}
  />
);
