import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { BoxStyleProps } from '@ui/primitives/styleProps';
import { useTheme } from '@ui/theme/ThemeProvider';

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

/** A shimmering block, sized by its props or its children. Renders only the children when not loading. */
export const BaseSkeleton = ({ children, variant, radius = 4, show, ...props }: BaseSkeletonProps) => {
  const { isLoading } = use(SkeletonContext);
  const theme = useTheme();
  if (!(show ?? isLoading)) return children;

  const baseColor = variant === 'darker' ? theme.skeletonBackgroundDarker : theme.skeletonBackground;
  return (
    <Column
      aria-busy
      aria-hidden
      {...props}
      overflow="hidden"
      borderRadius={radius === 'round' ? 9999 : radius}
      style={{ backgroundColor: baseColor }}
    >
      <View style={styles.hidden} {...inertProps}>
        {children}
      </View>
      <Shimmer gradient={`linear-gradient(90deg, ${baseColor}, ${theme.skeletonShimmer}, ${baseColor})`} />
    </Column>
  );
};
