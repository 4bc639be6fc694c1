import { filterIsChecked } from '../filterSet';

import { Filter } from './Filter';
import { FilterOverviewCheckbox } from './FilterOverviewCheckbox';

export interface CheckboxOption {
  id: string;
  value: string;
  label: string;
}

interface CheckboxFilterProps {
  label: string;
  options: readonly CheckboxOption[];
  /** In lower case. */
  chosen?: readonly string[];
  onCheckedChange: (chosen: readonly string[], value: string) => void;
  testID?: string;
}

/** A filter section with a few checkboxes shown inline on the overview. */
export const CheckboxFilter = ({
  label,
  options,
  chosen = [],
  onCheckedChange,
  testID,
}: CheckboxFilterProps) => (
  <Filter label={label} withBottomBorder testID={testID}>
    {options.map((option) => (
      <FilterOverviewCheckbox
        key={option.id}
        checkboxId={option.id}
        label={option.label}
        checked={filterIsChecked(chosen, option.value)}
        onCheckedChange={() => onCheckedChange(chosen, option.value)}
      />
    ))}
  </Filter>
);
