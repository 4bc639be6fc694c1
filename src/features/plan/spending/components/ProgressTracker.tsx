import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';

import { numberToCurrency, spendingRatio } from '@core/utils/numbers';
import { Column } from '@ui/primitives/Box';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

export interface ProgressTrackerProps {
  currentProgress: number;
  total: number;
  variant?: 'fullHeight' | 'halfHeight';
  testID?: string;
}

/** A bar that fills to the share of a limit that is spent. */
export function ProgressTracker({
  currentProgress,
  total,
  variant = 'fullHeight',
  testID = 'progress-tracker',
}: ProgressTrackerProps) {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  const { buttonColor } = useTheme();
  const isMotionReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const ratio = spendingRatio(currentProgress, total);
  const height = variant === 'fullHeight' ? 16 : 8;

  useEffect(() => {
    if (isMotionReduced) return progress.setValue(ratio);
    // The native driver can't animate a width.
    const animation = Animated.timing(progress, { toValue: ratio, duration: 500, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [isMotionReduced, progress, ratio]);

  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <Column
      accessible
      role="progressbar"
      aria-label={t('components.spendSummaryCardTier.progress', {
        spent: numberToCurrency(currentProgress),
        limit: numberToCurrency(total, false),
      })}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(ratio * 100)}
      testID={testID}
      height={height}
      borderRadius={10}
      overflow="hidden"
      bg={isDark ? '$gray2Dark' : '$gray2'}
    >
      <Animated.View style={{ width, height, backgroundColor: buttonColor }} />
    </Column>
  );
}
