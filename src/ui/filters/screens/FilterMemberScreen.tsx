import { useTranslation } from 'react-i18next';

import { buildMemberDisplayName } from '../memberLabels';
import { FILTER_TYPE, type MemberOption } from '../model';

import { MultipleChoiceScreen } from './MultipleChoiceScreen';
import type { SelectionProps } from './SelectionScreen';

interface FilterMemberScreenProps extends SelectionProps {
  uniqueMembers: readonly MemberOption[];
}

export const FilterMemberScreen = ({ uniqueMembers, ...selection }: FilterMemberScreenProps) => {
  const { t } = useTranslation();
  return (
    <MultipleChoiceScreen
      {...selection}
      type={FILTER_TYPE.MEMBER}
      title={t('components.filterMemberScreen.screenHeading')}
      allLabel={t('components.filterMemberScreen.allMembersCheckboxLabel')}
      choices={uniqueMembers.map((member, position) => {
        const { formattedMemberName, formattedDateOfBirth } = buildMemberDisplayName(member);
        return {
          id: `${FILTER_TYPE.MEMBER}-${member.id}-${position}`,
          value: member.id,
          label: formattedMemberName,
          detail: formattedDateOfBirth,
        };
      })}
    />
  );
};
