import type { ScreenProps } from '@core/navigation/routes';
import { FilterMemberScreen } from '@ui/filters/screens/FilterMemberScreen';

import { extractUniqueMembers } from '../filters';
import { useFilterSelection } from '../usePriorAuthFilter';

export function PriorAuthReferralFilterByMember({ route }: ScreenProps<'PriorAuthReferralFilterByMember'>) {
  const { records, selection } = useFilterSelection(route.params.authorizationType);
  return <FilterMemberScreen {...selection} uniqueMembers={extractUniqueMembers(records)} />;
}
