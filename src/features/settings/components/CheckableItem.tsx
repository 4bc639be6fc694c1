import { CheckboxMark } from '@ui/components/CheckboxMark';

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
  return (
    <ChoiceRow
      role="checkbox"
      label={text}
      isChecked={isChecked}
      hasDivider={isDividerEnabled}
      onPress={() => onPress(selected)}
      testID={`checkbox-row-${testID}`}
    >
      <CheckboxMark checked={isChecked} />
    </ChoiceRow>
  );
}
