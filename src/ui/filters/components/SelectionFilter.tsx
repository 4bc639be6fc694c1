/*
 * Lists the selected values of one filter, each with its own clear button, or replaces them with a
 * single "all" row when everything is selected. Clearing that row calls `onClearAll` instead of
 * `onClear`.
 */
import { Filter } from './Filter';
import { FilterOverview } from './FilterOverview';
import { FilterOverviewValue } from './FilterOverviewValue';
import type { RowLabelProps } from './RowLabel';

interface SelectionFilterProps {
  label: string;
  editLabel: string;
  onEdit: () => void;
  allLabel: string;
  chosen?: readonly string[];
  optionCount: number;
  /** Returns the label of a selected value. Values without a label aren't listed. */
  describe: (value: string) => RowLabelProps;
  onClear: (value: string) => void;
  onClearAll: () => void;
  testID?: string;
}

/** A filter section whose values are selected on a separate screen. */
export const SelectionFilter = ({
  label,
  editLabel,
  onEdit,
  allLabel,
  chosen = [],
  optionCount,
  describe,
  onClear,
  onClearAll,
  testID,
}: SelectionFilterProps) => {
  // Compares counts only, so `chosen` must hold distinct, existing options. Three chosen out of
  // three gives the "all" row; zero out of zero doesn't, thanks to the first check.
  const isAll = chosen.length > 0 && chosen.length === optionCount;
  // The raw value is kept beside its texts, as it is needed for the key and for clearing.
  const values = isAll ? [] : chosen.map((value) => ({ value, texts: describe(value) }));
  return (
    <Filter label={label} testID={testID}>
      <FilterOverview editFilterLabel={editLabel} editFilterLabelPress={onEdit}>
        {isAll && <FilterOverviewValue label={allLabel} onClear={onClearAll} />}
        {values
          .filter(({ texts }) => texts.label)
          .map(({ value, texts }) => (
            <FilterOverviewValue key={value} {...texts} onClear={() => onClear(value)} />
          ))}
      </FilterOverview>
    </Filter>
  );
};
