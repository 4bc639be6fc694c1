import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

export interface SpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorReference;
}

/** Something is under way. Give it an `aria-label` where no text beside it says what. */
export const Spinner = ({ color = '$buttonColor', ...props }: SpinnerProps) => (
  <ActivityIndicator {...props} color={resolveColor(color, useTheme())} />
);
