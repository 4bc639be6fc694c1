import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { FilterProviderScreen } from '@ui/filters/screens/FilterProviderScreen';

import { extractUniqueProviders, extractUniqueReferredBy } from '../filters';
import { useFilterSelection } from '../usePriorAuthFilter';

export function PriorAuthReferralFilterByProvider({
  route,
}: ScreenProps<'PriorAuthReferralFilterByProvider'>) {
  const { t } = useTranslation();
  const { authorizationType, referralType: context } = route.params;
  const { records, selection } = useFilterSelection(authorizationType);
  const extract = context === 'referredBy' ? extractUniqueReferredBy : extractUniqueProviders;
  return (
    <FilterProviderScreen
      {...selection}
      uniqueProviders={extract(records)}
      providerTitle={t('screens.priorAuthReferralFilterByProvider.title', { context })}
      providerAllCheckboxLabel={t('screens.priorAuthReferralFilterByProvider.allCheckbox', { context })}
    />
  );
}
