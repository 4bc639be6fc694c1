import { ChoiceRow } from './ChoiceRow';
import RadioButton from './RadioButton';

interface RadioButtonItemProps {
  label: string;
  /** The label of the group's checked row. */
  selectedItem?: string;
  onChange: (label: string) => void;
  testId?: string;
}

/** One row of a `role="radiogroup"`. */
export function RadioButtonItem({ label, selectedItem, onChange, testId }: RadioButtonItemProps) {
  const isChecked = selectedItem === label;
  return (
    <ChoiceRow
      role="radio"
      label={label}
      isChecked={isChecked}
      hasDivider
      onPress={() => onChange(label)}
      testID={testId}
    >
      <RadioButton isChecked={isChecked} />
    </ChoiceRow>
  );
}
