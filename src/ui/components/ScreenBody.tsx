import { use, type ReactNode } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';

import { Column } from '@ui/primitives/Box';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';

import { ActivityContext } from './ActivityContext';
import type { BaseScreenProps } from './BaseScreen';
import { refreshControl, type RefreshProps } from './refresh';

type ScreenBodyProps = Pick<
  BaseScreenProps,
  | 'bounces'
  | 'children'
  | 'deltaYRef'
  | 'embedInScrollView'
  | 'handleScroll'
  | 'overlay'
  | 'screenBackgroundColor'
> & {
  refresh?: RefreshProps;
  /** The refresh button, for screens without a title bar. */
  reload?: ReactNode;
};

const styles = StyleSheet.create({
  fill: { flex: 1, outlineOffset: -2 },
  grow: { flexGrow: 1 },
  // React Native's sticky header scrolls away if its height is 0, as with an absolutely positioned overlay.
  overlay: { minHeight: 1, marginBottom: -1 },
});

/** The screen content below the title bar. */
export const ScreenBody = ({
  bounces,
  children,
  deltaYRef,
  embedInScrollView,
  handleScroll,
  overlay,
  refresh,
  reload,
  screenBackgroundColor,
}: ScreenBodyProps) => {
  const theme = useTheme();
  const isDark = useIsDarkMode();
  const reportActivity = use(ActivityContext);
  const baseColor = screenBackgroundColor ?? (isDark ? '$black' : '$grayBackground');
  const background = { backgroundColor: resolveColor(baseColor, theme) };

  if (!embedInScrollView) {
    return (
      <Column flex={1} style={background}>
        {children}
      </Column>
    );
  }

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    reportActivity();
    deltaYRef?.setValue(event.nativeEvent.contentOffset.y);
    handleScroll?.(event);
  };

  return (
    <ScrollView
      testID="base-screen-scrollview"
      // Allows keyboard scrolling on screens that have no focusable content.
      tabIndex={0}
      style={[styles.fill, background]}
      contentContainerStyle={styles.grow}
      bounces={bounces}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      refreshControl={refresh && refreshControl(refresh)}
      scrollEventThrottle={16}
      onScroll={onScroll}
      stickyHeaderIndices={[0]}
    >
      <Column style={styles.overlay}>{overlay}</Column>
      <Column flexGrow={1}>
        {reload ? <Column alignSelf="flex-end">{reload}</Column> : null}
        {children}
      </Column>
    </ScrollView>
  );
};
