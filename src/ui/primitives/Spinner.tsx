import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

import { spinnerA11yProps } from './spinnerA11yProps';

export interface SpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorReference;
}

/** Loading indicator; pass an `aria-label` if "Loading" isn't specific enough. */
export const Spinner = ({ color = '$buttonColor', 'aria-label': label, ...props }: SpinnerProps) => {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      {...spinnerA11yProps(label ?? t('controls.loading'))}
      {...props}
      color={resolveColor(color, useTheme())}
    />
  );
};
