import { getClaimFilterOptions } from '../filterOptions';
import { FilterMemberScreen } from '@ui/filters/screens/FilterMemberScreen';
import type { ClaimsScreenProps } from '../routes';
import { useClaimSelection } from '../useClaimSelection';
import { useClaims } from '../useClaims';

export function FilterClaimsByMember({ navigation }: ClaimsScreenProps<'FilterClaimsByMember'>) {
  const { members } = getClaimFilterOptions(useClaims().claims);
  return <FilterMemberScreen {...useClaimSelection(navigation)} uniqueMembers={members} />;
}
