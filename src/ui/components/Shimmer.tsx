import { useEffect } from 'react';
import { Animated, Dimensions, Easing, StyleSheet } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { type ShimmerProps, sweepTime } from './shimmerProps';

/** As wide as the screen, and so never narrower than a placeholder. The native driver takes no shares of a width. */
const { width } = Dimensions.get('window');

/** One clock moves every shimmer on the screen in step. */
const clock = new Animated.Value(0);
const left = clock.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
let shimmers = 0;
const sweep = Animated.loop(
  Animated.timing(clock, { toValue: 1, duration: sweepTime, easing: Easing.linear, useNativeDriver: true }),
);

const styles = StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0, left: 0, width } });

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
    <Animated.View style={[styles.light, { backgroundImage: gradient, transform: [{ translateX: left }] }]} />
  );
};
