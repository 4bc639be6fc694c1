import { useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { useStyledProps, type BoxStyleProps } from '@ui/primitives/styleProps';
import type { ThemedStyle } from '@ui/theme/styleReferences';

import { HiddenHeightContext } from './sheet/HiddenHeightContext';
import { SheetScroll } from './sheet/SheetScroll';
import { scrollBottomMargin } from './sheet/sheetMetrics';

interface SwipeableSheetScrollViewProps extends Omit<ScrollViewProps, keyof BoxStyleProps>, BoxStyleProps {
  childrenContainerProps?: BoxProps;
}

const gapBelow = 24;
const base: ThemedStyle = { flex: 1, mb: scrollBottomMargin };

/** Scroll view for long sheet content, padded so the last lines clear the bottom of the screen. */
export const SwipeableSheetScrollView = ({
  children,
  childrenContainerProps,
  ...props
}: SwipeableSheetScrollViewProps) => {
  const hiddenHeight = useContext(HiddenHeightContext);
  const systemBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <SheetScroll
      testID="swipeable-sheet-scroll-view"
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      {...useStyledProps(props, base)}
      contentContainerStyle={[
        { paddingBottom: hiddenHeight + Math.max(0, systemBar - gapBelow) },
        props.contentContainerStyle,
      ]}
    >
      <Column mb={gapBelow} {...childrenContainerProps}>
        {children}
      </Column>
    </SheetScroll>
  );
};
