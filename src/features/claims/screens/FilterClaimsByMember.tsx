import type { ScreenProps } from '@core/navigation/routes';
import { FilterMemberScreen } from '@ui/filters/screens/FilterMemberScreen';

import { getClaimFilterOptions } from '../filterOptions';
import { useClaimFilterSelection } from '../useClaimFilterSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByMember({ navigation }: ScreenProps<'FilterClaimsByMember'>) {
  const { members } = getClaimFilterOptions(useClaims().claims);
  return <FilterMemberScreen {...useClaimFilterSelection(navigation)} uniqueMembers={members} />;
}
