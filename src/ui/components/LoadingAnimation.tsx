import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { stillFrameOf, type SearchAnimation } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { AnimationStage } from './AnimationStage';

export interface LoadingAnimationProps {
  /** From `getCorrectAnimation`. */
  animation: SearchAnimation;
  testId: string;
}

/** Plays a search's animation again and again while the search runs; a still picture where less motion is wanted. */
export const LoadingAnimation = ({ animation, testId }: LoadingAnimationProps) => {
  const isStill = useReducedMotion();
  const [film, setFilm] = useState<AnimationObject>();

  useEffect(() => {
    let isWanted = true;
    void animation.load().then((loaded) => {
      if (isWanted) setFilm(loaded);
    });
    return () => {
      isWanted = false;
    };
  }, [animation]);

  return (
    <AnimationStage caption={animation.caption} testId={testId} isReady={film !== undefined}>
      {film && (
        <LottieView
          key={isStill ? 'still' : 'moving'}
          source={film}
          autoPlay={!isStill}
          loop={!isStill}
          progress={isStill ? stillFrameOf(film) / film.op : 0}
          renderMode="SOFTWARE"
          style={StyleSheet.absoluteFill}
        />
      )}
    </AnimationStage>
  );
};
