/*
 * Combines a radio row, its texts and a checkmark that appears only while the row is checked.
 */
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';

import { RadioRow } from './RadioRow';
import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewCheckmarkProps extends RowLabelProps {
  checkboxId: string;
  checked: boolean;
  /**
   * Also runs when the checked row is pressed again, since `RadioRow` doesn't filter presses.
   */
  onCheckedChange: () => void;
}

/** A single-select option row. */
export const FilterOverviewCheckmark = ({
  checkboxId,
  checked,
  onCheckedChange,
  ...texts
}: FilterOverviewCheckmarkProps) => (
  <RadioRow id={checkboxId} isChosen={checked} onChoose={onCheckedChange}>
    <RowLabel {...texts} />
    {checked && <CheckmarkIcon width={20} height={20} />}
  </RadioRow>
);
