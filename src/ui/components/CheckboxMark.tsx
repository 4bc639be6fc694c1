import { StyleSheet, View } from 'react-native';

import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { MinusIcon } from '@ui/icons/MinusIcon';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';

import { determineCheckboxBackgroundColor, determineCheckboxBorderColor } from './checkboxColors';

interface CheckboxMarkProps {
  checked: boolean;
  /** The indeterminate state. */
  partialChecked?: boolean;
  /** Uses the colors of the filter selection screens. */
  alt?: boolean;
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** The box of a checkbox. Decorative: its row is the control. */
export function CheckboxMark({ checked, partialChecked = false, alt = false }: CheckboxMarkProps) {
  const theme = useTheme();
  const isDark = useIsDarkMode();
  const fill = determineCheckboxBackgroundColor(isDark, checked, alt, partialChecked);
  const border = determineCheckboxBorderColor(isDark, partialChecked, checked);
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: resolveColor(fill, theme), borderColor: resolveColor(border, theme) },
      ]}
    >
      {partialChecked && <MinusIcon size={18} color="$color.white" />}
      {checked && !partialChecked && <CheckmarkIcon width={18} height={18} color="$color.white" />}
    </View>
  );
}
