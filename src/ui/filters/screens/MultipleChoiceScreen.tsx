import { useState } from 'react';

import { determineCheckboxLabelBackgroundColor } from '@ui/components/checkboxColors';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { FilterOverviewCheckbox } from '../components/FilterOverviewCheckbox';
import type { RowLabelProps } from '../components/RowLabel';
import { onCheckboxChange } from '../filterSet';

import { type SelectionProps, SelectionScreen } from './SelectionScreen';

export interface Choice extends RowLabelProps {
  id: string;
  value: string;
}

interface MultipleChoiceScreenProps extends SelectionProps {
  /** The filter type being edited. */
  type: string;
  title: string;
  allLabel: string;
  choices: readonly Choice[];
}

/** Multi-select screen with a "select all" row. */
export const MultipleChoiceScreen = ({
  type,
  title,
  allLabel,
  choices,
  ...selection
}: MultipleChoiceScreenProps) => {
  const { pendingFilters, onSetPendingFilters } = selection;
  const chosen = pendingFilters[type] ?? [];
  const [hadValues] = useState(chosen.length > 0);
  const isAll = choices.length > 0 && choices.length === chosen.length;
  const choose = (values: string[]) =>
    onSetPendingFilters({ activeFilters: { ...pendingFilters, [type]: values } });

  const rowColor = determineCheckboxLabelBackgroundColor(useIsDarkMode(), true);
  return (
    <SelectionScreen
      title={title}
      backgroundColor={rowColor}
      canApply={chosen.length > 0 || hadValues}
      {...selection}
    >
      <FilterOverviewCheckbox
        checkboxId={`${type}-all`}
        label={allLabel}
        checked={isAll}
        partialChecked={!isAll && chosen.length > 0}
        onCheckedChange={() => choose(isAll ? [] : choices.map(({ value }) => value))}
        alt
      />
      {choices.map(({ id, value, ...texts }) => (
        <FilterOverviewCheckbox
          key={id}
          checkboxId={id}
          {...texts}
          checked={chosen.includes(value)}
          onCheckedChange={() => choose(onCheckboxChange(chosen, value))}
          alt
          inset
        />
      ))}
    </SelectionScreen>
  );
};
