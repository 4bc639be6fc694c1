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

/** Loops an animation while a search runs. Shows a still frame when reduced motion is on. */
export const LoadingAnimation = ({ animation, testId }: LoadingAnimationProps) => {
  const isStill = useReducedMotion();
  const [animationData, setAnimationData] = useState<AnimationObject>();

  useEffect(() => {
    let isActive = true;
    void animation.load().then((loaded) => {
      if (isActive) setAnimationData(loaded);
    });
    return () => {
      isActive = false;
    };
  }, [animation]);

  return (
    <AnimationStage caption={animation.caption} testId={testId} isReady={animationData !== undefined}>
      {animationData && (
        <LottieView
          key={isStill ? 'still' : 'moving'}
          source={animationData}
          autoPlay={!isStill}
          loop={!isStill}
          progress={isStill ? stillFrameOf(animationData) / animationData.op : 0}
          renderMode="SOFTWARE"
          style={StyleSheet.absoluteFill}
        />
      )}
    </AnimationStage>
  );
};
