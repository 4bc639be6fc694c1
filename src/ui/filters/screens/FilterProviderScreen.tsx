import { useTranslation } from 'react-i18next';

import { capitalizeFirstLetter } from '@core/utils/text';

import { FILTER_TYPE, type ProviderOption } from '../model';

import { MultipleChoiceScreen } from './MultipleChoiceScreen';
import type { SelectionProps } from './SelectionScreen';

interface FilterProviderScreenProps extends SelectionProps {
  uniqueProviders: readonly ProviderOption[];
  providerTitle?: string;
  providerAllCheckboxLabel?: string;
}

export const FilterProviderScreen = ({
  uniqueProviders,
  providerTitle,
  providerAllCheckboxLabel,
  ...selection
}: FilterProviderScreenProps) => {
  const { t } = useTranslation();
  return (
    <MultipleChoiceScreen
      {...selection}
      type={FILTER_TYPE.PROVIDER}
      title={providerTitle ?? t('components.filterProviderScreen.screenHeading')}
      allLabel={providerAllCheckboxLabel ?? t('components.filterProviderScreen.allProvidersCheckboxLabel')}
      choices={uniqueProviders.map(({ id, provider }) => ({
        id: `${FILTER_TYPE.PROVIDER}-${id}-${provider}`,
        value: provider,
        label: capitalizeFirstLetter(provider),
      }))}
    />
  );
};
