import { getClaimFilterOptions } from '../filterOptions';
import { FilterProviderScreen } from '@ui/filters/screens/FilterProviderScreen';
import type { ClaimsScreenProps } from '../routes';
import { useClaimSelection } from '../useClaimSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByProvider({ navigation }: ClaimsScreenProps<'FilterClaimsByProvider'>) {
  const { providers } = getClaimFilterOptions(useClaims().claims);
  return <FilterProviderScreen {...useClaimSelection(navigation)} uniqueProviders={providers} />;
}
