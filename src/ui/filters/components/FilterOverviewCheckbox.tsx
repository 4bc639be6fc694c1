import { Pressable, StyleSheet, View } from 'react-native';

import {
  determineCheckboxBackgroundColor,
  determineCheckboxBorderColor,
  determineCheckboxLabelBackgroundColor,
} from '@ui/components/checkboxColors';
import { choiceKeys } from '@ui/components/choiceKeys';
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { MinusIcon } from '@ui/icons/MinusIcon';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';

import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewCheckboxProps extends RowLabelProps {
  checkboxId: string;
  checked: boolean;
  /** Indeterminate state: some, but not all, of the row's options are selected. */
  partialChecked?: boolean;
  onCheckedChange: () => void;
  /** Uses the selection screen style instead of the overview style. */
  alt?: boolean;
  /** The row is nested under the "select all" row. */
  inset?: boolean;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 24, paddingRight: 24 },
  divided: { borderBottomWidth: 1 },
  all: { paddingVertical: 8 },
  inset: { paddingLeft: 46 },
  box: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});

/** A multi-select option row. */
export const FilterOverviewCheckbox = ({
  checkboxId,
  checked,
  partialChecked = false,
  onCheckedChange,
  alt = false,
  inset = false,
  ...texts
}: FilterOverviewCheckboxProps) => {
  const theme = useTheme();
  const isDark = useIsDarkMode();
  const isAll = alt && !inset;
  const color = {
    row: determineCheckboxLabelBackgroundColor(isDark, alt),
    box: determineCheckboxBackgroundColor(isDark, checked, alt, partialChecked),
    border: determineCheckboxBorderColor(isDark, partialChecked, checked),
  };
  return (
    <Pressable
      id={checkboxId}
      role="checkbox"
      aria-checked={partialChecked ? 'mixed' : checked}
      onPress={onCheckedChange}
      {...choiceKeys(onCheckedChange)}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: resolveColor(color.row, theme), borderColor: theme.cardBorderColor },
        !alt && styles.divided,
        isAll && styles.all,
        inset && styles.inset,
        pressed && styles.pressed,
      ]}
    >
      <View
        style={[
          styles.box,
          { backgroundColor: resolveColor(color.box, theme), borderColor: resolveColor(color.border, theme) },
        ]}
      >
        {partialChecked && <MinusIcon size={18} color="$color.white" />}
        {checked && !partialChecked && <CheckmarkIcon width={18} height={18} color="$color.white" />}
      </View>
      <RowLabel {...texts} isBold={isAll} />
    </Pressable>
  );
};
