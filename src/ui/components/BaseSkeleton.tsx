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
  /** Whether it shimmers; otherwise the surrounding `SkeletonContext` says so. */
  show?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({ hidden: { opacity: 0, pointerEvents: 'none' } });

/** Keeps the browser's keyboard off links and buttons that nobody sees. */
const unreachable: object = { inert: true };

/** A shimmering block, of the given size or of that of its children. Without loading, just its children. */
export const BaseSkeleton = ({ children, variant, radius = 4, show, ...props }: BaseSkeletonProps) => {
  const { isLoading } = use(SkeletonContext);
  const theme = useTheme();
  if (!(show ?? isLoading)) return children;

  const ground = variant === 'darker' ? theme.skeletonBackgroundDarker : theme.skeletonBackground;
  return (
    <Column
      aria-busy
      aria-hidden
      {...props}
      overflow="hidden"
      borderRadius={radius === 'round' ? 9999 : radius}
      style={{ backgroundColor: ground }}
    >
      <View style={styles.hidden} {...unreachable}>
        {children}
      </View>
      <Shimmer gradient={`linear-gradient(90deg, ${ground}, ${theme.skeletonShimmer}, ${ground})`} />
    </Column>
  );
};
