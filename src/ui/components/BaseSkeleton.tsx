import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { BoxStyleProps } from '@ui/primitives/styleProps';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import { Shimmer } from './Shimmer';
import { SkeletonContext } from './SkeletonContext';

export interface BaseSkeletonProps extends BoxStyleProps {
  children?: ReactNode;
  variant?: 'darker';
  radius?: number | 'round';
  /** Whether to show the shimmer. Defaults to the `SkeletonContext` loading state. */
  show?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({ hidden: { opacity: 0, pointerEvents: 'none' } });

/** Prevents keyboard focus on hidden links and buttons on web. */
const inertProps: object = { inert: true };

/** Appends a two-digit alpha to a `#rgb` or `#rrggbb` color. */
const withAlpha = (color: string, alpha: string) =>
  (color.length === 4 ? color.replace(/\w/g, '$&$&') : color) + alpha;

/** A shimmering block, sized by its props or its children. Renders only the children when not loading. */
export const BaseSkeleton = ({ children, variant, radius = 4, show, ...props }: BaseSkeletonProps) => {
  const { isLoading } = use(SkeletonContext);
  const { colors, isDark } = useActiveTheme();
  if (!(show ?? isLoading)) return children;

  const base = variant === 'darker' ? colors.skeletonBackgroundDarker : colors.skeletonBackground;
  // At full strength the theme's grays glare on a dark screen, so they are translucent there.
  const backgroundColor = isDark ? withAlpha(base, '38') : base;
  const clear = withAlpha(colors.skeletonShimmer, '00');
  const highlight = withAlpha(colors.skeletonShimmer, isDark ? '14' : 'b3');
  return (
    <Column
      aria-busy
      aria-hidden
      {...props}
      overflow="hidden"
      borderRadius={radius === 'round' ? 9999 : radius}
      style={{ backgroundColor }}
    >
      <View style={styles.hidden} {...inertProps}>
        {children}
      </View>
      <Shimmer gradient={`linear-gradient(90deg, ${clear} 30%, ${highlight}, ${clear} 70%)`} />
    </Column>
  );
};
