import type { ColorReference } from '@ui/theme/styleReferences';

/** Background color of a checkbox row. Selection screens use the alternative style. */
export const determineCheckboxLabelBackgroundColor = (
  isDarkMode: boolean,
  isAlternative: boolean,
): ColorReference => {
  if (isAlternative) return isDarkMode ? '$color.gray5Dark' : '$color.neutral';
  return isDarkMode ? '$color.gray4Dark' : '$color.white';
};

export const determineCheckboxBackgroundColor = (
  isDarkMode: boolean,
  isChecked: boolean,
  isAlternative: boolean,
  isPartlyChecked: boolean,
): ColorReference => {
  if (isChecked || isPartlyChecked) return isDarkMode ? '$color.secondaryBlue5' : '$color.primaryBlue';
  if (isDarkMode) return '$color.gray4Dark';
  return isAlternative ? '$color.neutral' : '$color.white';
};

export const determineCheckboxBorderColor = (
  isDarkMode: boolean,
  isPartlyChecked: boolean,
  isChecked: boolean,
): ColorReference => {
  if (isChecked || isPartlyChecked) return isDarkMode ? '$color.secondaryBlue5' : '$color.primaryBlue';
  return isDarkMode ? '$color.white' : '$color.gray4';
};
