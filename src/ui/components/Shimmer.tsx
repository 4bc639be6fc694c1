import { useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { type ShimmerProps, sweepTime } from './shimmerProps';

/** One clock moves every shimmer on the screen in step. */
const clock = new Animated.Value(0);
const left = clock.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '100%'] });
let shimmers = 0;
const sweep = Animated.loop(
  Animated.timing(clock, { toValue: 1, duration: sweepTime, easing: Easing.linear, useNativeDriver: true }),
);

/** The light that runs over a placeholder. */
export const Shimmer = ({ gradient }: ShimmerProps) => {
  const isReduced = useReducedMotion();

  useEffect(() => {
    if (isReduced) return undefined;
    shimmers += 1;
    if (shimmers === 1) sweep.start();
    return () => {
      shimmers -= 1;
      if (shimmers === 0) sweep.reset();
    };
  }, [isReduced]);

  return isReduced ? null : (
    <Animated.View
      style={[StyleSheet.absoluteFill, { backgroundImage: gradient, transform: [{ translateX: left }] }]}
    />
  );
};
