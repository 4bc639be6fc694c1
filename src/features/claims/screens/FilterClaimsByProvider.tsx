import type { ScreenProps } from '@core/navigation/routes';
import { FilterProviderScreen } from '@ui/filters/screens/FilterProviderScreen';

import { getClaimFilterOptions } from '../filterOptions';
import { useClaimFilterSelection } from '../useClaimFilterSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByProvider({ navigation }: ScreenProps<'FilterClaimsByProvider'>) {
  const { providers } = getClaimFilterOptions(useClaims().claims);
  return <FilterProviderScreen {...useClaimFilterSelection(navigation)} uniqueProviders={providers} />;
}
