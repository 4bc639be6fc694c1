/*
 * Draws a checkbox row whose state is owned by the parent. Touch and the handlers from
 * `choiceKeys` share one callback, and `alt` and `inset` choose between three looks: overview row,
 * "select all" row and nested option.
 */
import { Pressable, StyleSheet } from 'react-native';

import { CheckboxMark } from '@ui/components/CheckboxMark';
import { determineCheckboxLabelBackgroundColor } from '@ui/components/checkboxColors';
import { choiceKeys } from '@ui/components/choiceKeys';
import { useIsDarkMode, useTheme } from '@ui/theme/ThemeProvider';
import { resolveColor } from '@ui/theme/resolveStyle';

import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewCheckboxProps extends RowLabelProps {
  checkboxId: string;
  /**
   * Passed to the mark together with `partialChecked`, which takes precedence in the accessibility
   * state: the row is then announced as mixed, whatever `checked` says.
   */
  checked: boolean;
  /** Indeterminate state: some, but not all, of the row's options are selected. */
  partialChecked?: boolean;
  /**
   * Gets no new state, so the parent has to work out what a press changes.
   */
  onCheckedChange: () => void;
  /** Uses the selection screen style instead of the overview style. */
  alt?: boolean;
  /** The row is nested under the "select all" row. */
  inset?: boolean;
}

/**
 * Later entries in the row's style array win, so `inset` must follow `row` for its left padding of
 * 46 to replace 24.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 24, paddingRight: 24 },
  divided: { borderBottomWidth: 1 },
  all: { paddingVertical: 8 },
  inset: { paddingLeft: 46 },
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
  // Only the "select all" row of a selection screen gets bold text and extra vertical padding.
  const isAll = alt && !inset;
  const background = resolveColor(determineCheckboxLabelBackgroundColor(isDark, alt), theme);
  return (
    <Pressable
      id={checkboxId}
      role="checkbox"
      aria-checked={partialChecked ? 'mixed' : checked}
      onPress={onCheckedChange}
      {...choiceKeys(onCheckedChange)}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: background, borderColor: theme.cardBorderColor },
        !alt && styles.divided,
        isAll && styles.all,
        inset && styles.inset,
        pressed && styles.pressed,
      ]}
    >
      <CheckboxMark checked={checked} partialChecked={partialChecked} alt={alt} />
      <RowLabel {...texts} isBold={isAll} />
    </Pressable>
  );
};
