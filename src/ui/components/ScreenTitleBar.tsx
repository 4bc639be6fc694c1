import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';
import { useTextScale } from '@ui/theme/textScale';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { ScreenButtonEmpty } from './ScreenButtonText';
import { SuperscriptParagraph } from './SuperscriptParagraph';

export interface ScreenTitleBarProps extends Omit<BoxProps, 'children'> {
  title?: string;
  leftAction?: ReactNode;
  rightAction?: ReactNode;
  hideBottomBorder?: boolean;
}

/** On native the status bar provides the space above. */
const verticalPadding = Platform.OS === 'web' ? { pt: 5, pb: 5 } : { pb: 10 };

/** Estimates, at the default text size. */
const characterWidth = 10;
const actionWidth = 7 * characterWidth;

/** For text that doesn't scroll. With the largest text of an iPhone, it would leave no space for the list below. */
export const maxBarTextScale = 2;

/** The padding at both ends and the gaps between title and actions. */
const spacing = 2 * 20 + 2 * 8;

/** The screen's top bar: left action, title, right action. */
export const ScreenTitleBar = ({
  title,
  leftAction,
  rightAction,
  hideBottomBorder = false,
  ...props
}: ScreenTitleBarProps) => {
  const { width } = useAppDimensions();
  const scale = useTextScale();
  const titleScale = Math.min(scale, maxBarTextScale);
  const longestWord = Math.max(...(title ?? '').split(' ').map((word) => word.length));
  const actionCount = leftAction ? 2 : 1;
  const neededWidth = longestWord * characterWidth * titleScale + actionCount * actionWidth * scale;
  // Between the actions, a long word in large text would break.
  const isBelow = scale > 1 && neededWidth > width - spacing;
  const isAlone = isBelow && !leftAction && !rightAction;
  const heading = (
    <Column flex={1} flexBasis={isBelow ? '100%' : 0}>
      {title ? (
        <SuperscriptParagraph
          role="heading"
          aria-level={1}
          aria-label={title}
          fontSize="$5"
          textAlign="center"
          lineHeight={22}
          numberOfLines={3}
          maxFontSizeMultiplier={maxBarTextScale}
          selectable={false}
        >
          {title}
        </SuperscriptParagraph>
      ) : null}
    </Column>
  );
  return (
    <Row
      minHeight={55}
      flexWrap={isBelow ? 'wrap' : 'nowrap'}
      alignItems="center"
      justifyContent="space-between"
      gap={8}
      {...verticalPadding}
      px={width < 360 ? 12 : 20}
      borderBottomWidth={hideBottomBorder ? 0 : 1}
      borderBottomColor={useIsDarkMode() ? '$black' : '$gray3'}
      {...props}
    >
      {isAlone ? null : <Column alignItems="flex-start">{leftAction ?? <ScreenButtonEmpty />}</Column>}
      {isBelow ? null : heading}
      {isAlone ? null : <Column alignItems="flex-end">{rightAction ?? <ScreenButtonEmpty />}</Column>}
      {isBelow ? heading : null}
    </Row>
  );
};
