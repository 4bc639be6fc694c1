import { useEffect } from 'react';
import { Animated, Dimensions, Easing, StyleSheet } from 'react-native';

import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { type ShimmerProps, shimmerDuration } from './shimmerProps';

/** Screen width, so it covers any skeleton. The native driver doesn't support percentages. */
const { width } = Dimensions.get('window');

/** A shared animated value keeps all shimmers in sync. */
const clock = new Animated.Value(0);
const left = clock.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
let shimmers = 0;
const sweep = Animated.loop(
  Animated.timing(clock, {
    toValue: 1,
    duration: shimmerDuration,
    easing: Easing.linear,
    useNativeDriver: true,
  }),
);

const styles = StyleSheet.create({ light: { position: 'absolute', top: 0, bottom: 0, left: 0, width } });

/** The animated highlight that sweeps across a skeleton. */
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
