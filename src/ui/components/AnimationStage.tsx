import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@ui/primitives/Spinner';

interface AnimationStageProps {
  caption: string;
  testId: string;
  /** `false` while the animation is on its way. */
  isReady: boolean;
  children: ReactNode;
}

const patience = 400;

/** Fills its container; the picture, as large as a phone's screen, stands in its middle. */
export const AnimationStage = ({ caption, testId, isReady, children }: AnimationStageProps) => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), patience);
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
