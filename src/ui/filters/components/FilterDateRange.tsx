/*
 * Shows the pending date range in a filter overview, as a single value that can be cleared. The
 * label comes from the quick range with the same dates if there is one, otherwise from the two
 * dates themselves. Without a label, only the link for editing is shown.
 */
import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';

import { getQuickRangeItem } from '../dateRanges';
import { FILTER_TYPE, type FilterSet } from '../model';
import { useQuickRanges } from '../useQuickRanges';

import { Filter } from './Filter';
import { FilterOverview } from './FilterOverview';
import { FilterOverviewValue } from './FilterOverviewValue';

interface FilterDateRangeProps {
  editFilterLabelPress: () => void;
  onClearFilter: (type: string, value: string) => void;
  pendingActiveFilterUpdates?: FilterSet;
  testID?: string;
}

export const FilterDateRange = ({
  editFilterLabelPress,
  onClearFilter,
  pendingActiveFilterUpdates,
  testID,
}: FilterDateRangeProps) => {
  const { t } = useTranslation();
  const quickRanges = useQuickRanges();
  // No pending updates and no stored range both become an empty array, which ends in an empty
  // label and no value row.
  const range = pendingActiveFilterUpdates?.activeFilters[FILTER_TYPE.DATE_RANGE] ?? [];

  const customLabel = () => {
    const [from, to] = range.map(formattedDate);
    return from && to
      ? `${t('components.dateRange.from')} ${from} ${t('components.dateRange.to')} ${to}`
      : '';
  };
  // `??` falls through only when no quick range matches, so the dates are spelled out just for
  // custom ranges.
  const label = getQuickRangeItem(range, quickRanges)?.label ?? customLabel();

  return (
    <Filter label={t('components.filterDateRange.filterLabel')} testID={testID}>
      <FilterOverview
        editFilterLabel={t('components.filterDateRange.editFilterLabel')}
        editFilterLabelPress={editFilterLabelPress}
      >
        {label ? (
          <FilterOverviewValue label={label} onClear={() => onClearFilter(FILTER_TYPE.DATE_RANGE, '')} />
        ) : null}
      </FilterOverview>
    </Filter>
  );
};
