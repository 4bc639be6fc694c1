import { useTheme } from '@ui/theme/ThemeProvider';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import type { SwitchThumbProps } from './thumbProps';

/** Uses a CSS transition instead of the animation library. */
export const SwitchThumb = ({ size, offset, testID }: SwitchThumbProps) => (
  <div
    data-testid={testID}
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: useTheme().switchThumbColor,
      transform: `translateX(${offset}px)`,
      transition: useReducedMotion() ? undefined : 'transform 250ms ease-out',
    }}
  />
);
