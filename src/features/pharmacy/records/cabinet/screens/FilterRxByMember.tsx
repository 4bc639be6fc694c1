import { useAppSelector } from '@core/store/hooks';
import { FILTER_TYPE } from '@ui/filters/model';
import { FilterMemberScreen } from '@ui/filters/screens/FilterMemberScreen';

import { uniqueRxMembersSelector } from '../../../core/selectors/prescriptions';
import { useRxSelection } from '../useRxSelection';

export const FilterRxByMember = () => (
  <FilterMemberScreen
    {...useRxSelection(FILTER_TYPE.MEMBER)}
    uniqueMembers={useAppSelector(uniqueRxMembersSelector)}
  />
);
