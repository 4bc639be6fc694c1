import type { ReactNode } from 'react';

import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { ScreenButtonEmpty } from './ScreenButtonText';
import { SuperscriptParagraph } from './SuperscriptParagraph';

export interface ScreenTitleBarProps extends Omit<BoxProps, 'children'> {
  title?: string;
  leftAction?: ReactNode;
  rightAction?: ReactNode;
  hideBottomBorder?: boolean;
}

/** The screen's top bar: left action, title, right action. */
export const ScreenTitleBar = ({
  title,
  leftAction,
  rightAction,
  hideBottomBorder = false,
  ...props
}: ScreenTitleBarProps) => (
  <Row
    minHeight={55}
    alignItems="center"
    justifyContent="space-between"
    gap={8}
    pb={10}
    px={20}
    borderBottomWidth={hideBottomBorder ? 0 : 1}
    borderBottomColor={useIsDarkMode() ? '$black' : '$gray3'}
    {...props}
  >
    <Column alignItems="flex-start">{leftAction ?? <ScreenButtonEmpty />}</Column>
    <Column flex={1}>
      {title ? (
        <SuperscriptParagraph
          role="heading"
          aria-level={1}
          aria-label={title}
          fontSize="$5"
          textAlign="center"
          numberOfLines={1}
          selectable={false}
        >
          {title}
        </SuperscriptParagraph>
      ) : null}
    </Column>
    <Column alignItems="flex-end">{rightAction ?? <ScreenButtonEmpty />}</Column>
  </Row>
);
