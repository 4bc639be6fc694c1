import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@ui/primitives/Spinner';

interface AnimationStageProps {
  caption: string;
  testId: string;
  /** `false` while the animation is loading. */
  isReady: boolean;
  children: ReactNode;
}

const spinnerDelay = 400;

/** Fills its container and centers the animation, which is the size of a phone screen. */
export const AnimationStage = ({ caption, testId, isReady, children }: AnimationStageProps) => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), spinnerDelay);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View accessible role="progressbar" aria-label={caption} testID={testId} style={styles.container}>
      <View style={styles.screen}>{children}</View>
      {!isReady && isLate && (
        <View style={styles.waiting}>
          <Spinner size="large" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  screen: { width: '100%', maxWidth: 480, aspectRatio: 750 / 1624 },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
