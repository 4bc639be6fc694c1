/*
 * Adapts the provider filter to `SelectionFilter`. A provider is identified by its own string, so
 * no lookup is needed: the string serves as the value to clear and, with its first letter
 * capitalized, as the label.
 */
import { useTranslation } from 'react-i18next';

import { capitalizeFirstLetter } from '@core/utils/text';

import { FILTER_TYPE, type FilterSet, type ProviderOption } from '../model';

import { SelectionFilter } from './SelectionFilter';

interface FilterProviderProps {
  /**
   * This and `selectProviderLabel` replace the default translations; the "all providers" label
   * can't be replaced.
   */
  providerLabel?: string;
  selectProviderLabel?: string;
  editFilterLabelPress: () => void;
  onClearFilter: (type: string, value: string) => void;
  onClearAllFilters: (type: string) => void;
  pendingActiveFilterUpdates?: FilterSet;
  uniqueProviders?: readonly ProviderOption[];
  testID?: string;
}

export const FilterProvider = ({
  providerLabel,
  selectProviderLabel,
  editFilterLabelPress,
  onClearFilter,
  onClearAllFilters,
  pendingActiveFilterUpdates,
  uniqueProviders = [],
  testID,
}: FilterProviderProps) => {
  // Capitalization is for display only. `onClearFilter` gets the provider exactly as stored, so it
  // can be matched against the chosen values.
  const { t } = useTranslation();
  return (
    <SelectionFilter
      label={providerLabel ?? t('components.filterProvider.filterLabel')}
      editLabel={selectProviderLabel ?? t('components.filterProvider.editFilterLabel')}
      onEdit={editFilterLabelPress}
      allLabel={t('components.filterProviderScreen.allProvidersCheckboxLabel')}
      chosen={pendingActiveFilterUpdates?.activeFilters[FILTER_TYPE.PROVIDER]}
      optionCount={uniqueProviders.length}
      describe={(provider) => ({ label: capitalizeFirstLetter(provider) })}
      onClear={(provider) => onClearFilter(FILTER_TYPE.PROVIDER, provider)}
      onClearAll={() => onClearAllFilters(FILTER_TYPE.PROVIDER)}
      testID={testID}
    />
  );
};
