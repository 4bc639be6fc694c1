/*
 * Draws one selected value behind a clear button; only the button reacts to presses, not the row.
 */
import { useTranslation } from 'react-i18next';

import { Row } from '@ui/primitives/Box';

import { ClearButton } from './ClearButton';
import { RowLabel, type RowLabelProps } from './RowLabel';

interface FilterOverviewValueProps extends RowLabelProps {
  onClear: () => void;
}

/** A selected value with a button to remove it. */
export const FilterOverviewValue = ({ onClear, ...texts }: FilterOverviewValueProps) => {
  // The button's accessible name includes the value's label, so screen readers can tell several
  // remove buttons apart.
  const { t } = useTranslation();
  return (
    <Row
      alignItems="center"
      pl={11}
      pr={24}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <ClearButton aria-label={t('controls.remove', { name: texts.label })} onPress={onClear} />
      <RowLabel {...texts} />
    </Row>
  );
};
