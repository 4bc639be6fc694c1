/*
 * Adapts a filter whose values are member ids to `SelectionFilter`. It fills in the default
 * labels, picks the chosen ids for `filterType` from the pending filters, and turns each id into a
 * name with a date of birth below it. Clear callbacks get the same `filterType`, so one component
 * can serve several filters.
 */
import { useTranslation } from 'react-i18next';

import { getMemberLabel } from '../memberLabels';
import { FILTER_TYPE, type FilterSet, type MemberOption } from '../model';

import { SelectionFilter } from './SelectionFilter';

interface FilterMemberProps {
  /** Also used for prescribers, with different labels. */
  filterType?: string;
  /**
   * Each label left undefined falls back to the translated member text, so another filter type
   * needs to pass all three.
   */
  filterLabel?: string;
  editFilterLabel?: string;
  allMembersCheckboxLabel?: string;
  editFilterLabelPress: () => void;
  onClearFilter: (type: string, value: string) => void;
  onClearAllFilters: (type: string) => void;
  pendingActiveFilterUpdates?: FilterSet;
  uniqueMembers?: readonly MemberOption[];
  testID?: string;
}

export const FilterMember = ({
  filterType = FILTER_TYPE.MEMBER,
  filterLabel,
  editFilterLabel,
  allMembersCheckboxLabel,
  editFilterLabelPress,
  onClearFilter,
  onClearAllFilters,
  pendingActiveFilterUpdates,
  uniqueMembers = [],
  testID,
}: FilterMemberProps) => {
  const { t } = useTranslation();
  return (
    <SelectionFilter
      label={filterLabel ?? t('components.filterMember.filterLabel')}
      editLabel={editFilterLabel ?? t('components.filterMember.editFilterLabel')}
      onEdit={editFilterLabelPress}
      allLabel={allMembersCheckboxLabel ?? t('components.filterMemberScreen.allMembersCheckboxLabel')}
      chosen={pendingActiveFilterUpdates?.activeFilters[filterType]}
      optionCount={uniqueMembers.length}
      describe={(id) => {
        // The filters store ids only; the texts are looked up in the options on each render.
        const { memberName, formattedDateOfBirth } = getMemberLabel(uniqueMembers, id);
        return { label: memberName, detail: formattedDateOfBirth };
      }}
      onClear={(id) => onClearFilter(filterType, id)}
      onClearAll={() => onClearAllFilters(filterType)}
      testID={testID}
    />
  );
};
