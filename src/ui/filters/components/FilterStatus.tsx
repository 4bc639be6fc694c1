/*
 * Turns the available statuses into checkbox options and passes them on with the pending choice.
 */
import { useTranslation } from 'react-i18next';

import { FILTER_TYPE, type FilterSet, type StatusOption } from '../model';

import { CheckboxFilter } from './CheckboxFilter';

interface FilterStatusProps {
  filterLabel?: string;
  /** Receives the status in the option's original case; the filters store it in lower case. */
  onCheckedChange: (chosen: readonly string[], status: string) => void;
  pendingActiveFilterUpdates?: FilterSet;
  /**
   * An option without a `translationKey` shows its raw status, and one with an empty status is
   * left out.
   */
  uniqueStatuses: readonly StatusOption[];
  testID?: string;
}

export const FilterStatus = ({
  filterLabel,
  onCheckedChange,
  pendingActiveFilterUpdates,
  uniqueStatuses,
  testID,
}: FilterStatusProps) => {
  // The position keeps ids unique if a status occurs twice. It is taken before empty statuses are
  // dropped, so for "Paid", "" and "Open" the remaining ids end in 0 and 2.
  const { t } = useTranslation();
  return (
    <CheckboxFilter
      label={filterLabel ?? t('components.filterStatus.filterLabel')}
      options={uniqueStatuses
        .map(({ status, translationKey }, position) => ({
          id: `${FILTER_TYPE.STATUS}-${status}-${position}`,
          value: status,
          label: translationKey ? t(`components.badge.${translationKey}`) : status,
        }))
        .filter(({ value }) => value)}
      chosen={pendingActiveFilterUpdates?.activeFilters[FILTER_TYPE.STATUS]}
      onCheckedChange={onCheckedChange}
      testID={testID}
    />
  );
};
