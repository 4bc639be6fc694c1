import { Children, type ReactNode } from 'react';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { Separator } from '@ui/primitives/Separator';

interface DividedListProps extends BoxProps {
  children?: ReactNode;
  hideTopSeparator?: boolean;
  hideBottomSeparator?: boolean;
  /** Divider style: `borderColor`, and `my` for vertical spacing. */
  separatorProps?: Omit<BoxProps, 'children' | 'testID'>;
}

/** Includes the empty string that `text && <Row />` can evaluate to. */
const isEmpty = (child: ReactNode) =>
  child === null || child === undefined || child === '' || typeof child === 'boolean';

/** Rows with dividers above, between and below them. Empty children are skipped. */
export const DividedList = ({
  children,
  hideTopSeparator = false,
  hideBottomSeparator = false,
  separatorProps,
  testID = 'divided-list',
  ...props
}: DividedListProps) => {
  if (Children.toArray(children).every(isEmpty)) return null;

  const { my = 6, ...line } = separatorProps ?? {};
  const lastPosition = Children.count(children) - 1;
  return (
    <Column {...props} testID={testID}>
      {!hideTopSeparator && <Separator mb={my} {...line} testID={`${testID}-separator--top`} />}
      {Children.map(children, (child, position) =>
        isEmpty(child) ? null : (
          <>
            {child}
            {position < lastPosition && <Separator my={my} {...line} testID={`${testID}-separator`} />}
          </>
        ),
      )}
      {!hideBottomSeparator && <Separator my={my} {...line} testID={`${testID}-separator--bottom`} />}
    </Column>
  );
};
