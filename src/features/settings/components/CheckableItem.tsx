import {
  determineCheckboxBackgroundColor,
  determineCheckboxBorderColor,
} from '@ui/components/checkboxColors';
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { Column } from '@ui/primitives/Box';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { ChoiceRow } from './ChoiceRow';

interface CheckableItemProps<Value> {
  text: string;
  /** Passed to `onPress`. */
  selected: Value;
  isChecked: boolean;
  onPress: (selected: Value) => void;
  isDividerEnabled?: boolean;
  testID: string;
}

/** A controlled checkbox row. */
export default function CheckableItem<Value>({
  text,
  selected,
  isChecked,
  onPress,
  isDividerEnabled = false,
  testID,
}: CheckableItemProps<Value>) {
  const isDark = useIsDarkMode();
  return (
    <ChoiceRow
      role="checkbox"
      label={text}
      isChecked={isChecked}
      hasDivider={isDividerEnabled}
      onPress={() => onPress(selected)}
      testID={`checkbox-row-${testID}`}
    >
      <Column
        width={20}
        height={20}
        alignItems="center"
        justifyContent="center"
        borderWidth={2}
        borderRadius={3}
        borderColor={determineCheckboxBorderColor(isDark, false, isChecked)}
        bg={determineCheckboxBackgroundColor(isDark, isChecked, false, false)}
      >
        {isChecked && <CheckmarkIcon width={18} height={18} color="$color.white" />}
      </Column>
    </ChoiceRow>
  );
}
