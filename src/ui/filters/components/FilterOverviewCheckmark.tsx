import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';

import { RadioRow } from './RadioRow';
import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewCheckmarkProps extends RowLabelProps {
  checkboxId: string;
  checked: boolean;
  onCheckedChange: () => void;
}

/** One of several things of which only one can be chosen. */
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
