import { useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useKeyboardHeight } from '@ui/keyboard/useKeyboardHeight';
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
  const keyboardHeight = useKeyboardHeight();
  // A scroll view that ends at the keyboard keeps the caret in view.
  const coveredHeight = keyboardHeight && keyboardHeight + systemBar + hiddenHeight;
  return (
    <SheetScroll
      testID="swipeable-sheet-scroll-view"
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      {...useStyledProps(coveredHeight ? { ...props, mb: coveredHeight } : props, base)}
      contentContainerStyle={[
        { paddingBottom: coveredHeight ? 0 : hiddenHeight + Math.max(0, systemBar - gapBelow) },
        props.contentContainerStyle,
      ]}
    >
      <Column mb={gapBelow} {...childrenContainerProps}>
        {children}
      </Column>
    </SheetScroll>
  );
};
