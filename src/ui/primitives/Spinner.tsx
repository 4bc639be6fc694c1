import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import '@ui/controlTexts';
import { useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';
import type { ColorReference } from '@ui/theme/styleReferences';

import { spinnerName } from './spinnerName';

export interface SpinnerProps extends Omit<ActivityIndicatorProps, 'color'> {
  color?: ColorReference;
}

/** Something is under way; an `aria-label` says what, where "Loading" doesn't. */
export const Spinner = ({ color = '$buttonColor', 'aria-label': label, ...props }: SpinnerProps) => {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      {...spinnerName(label ?? t('controls.loading'))}
      {...props}
      color={resolveColor(color, useTheme())}
    />
  );
};
