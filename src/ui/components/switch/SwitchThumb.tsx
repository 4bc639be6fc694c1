import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useTheme } from '@ui/theme/ThemeProvider';
import { animations } from '@ui/theme/animations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import type { SwitchThumbProps } from './thumbProps';

export const SwitchThumb = ({ size, offset, testID }: SwitchThumbProps) => {
  const isReduced = useReducedMotion();
  const { switchThumbColor } = useTheme();
  const [position] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    if (isReduced) position.setValue(offset);
    else Animated.spring(position, { toValue: offset, ...animations.smooth, useNativeDriver: true }).start();
  }, [isReduced, offset, position]);

  return (
    <Animated.View
      testID={testID}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: switchThumbColor,
        transform: [{ translateX: position }],
      }}
    />
  );
};
