import { formattedDate } from '@core/utils/dates';
import { capitalizeFirstLetter } from '@core/utils/text';

import type { MemberOption } from './model';

const nameOf = ({ firstName, lastName }: MemberOption): string =>
  firstName && lastName ? capitalizeFirstLetter(`${firstName} ${lastName}`) : '';

/** Label of an option on a selection screen. */
export const buildMemberDisplayName = (member?: MemberOption) => ({
  formattedMemberName: member ? nameOf(member) : '',
  formattedDateOfBirth: formattedDate(member?.dateOfBirth) ?? '',
});

/** Label of a selected member or prescriber on the overview. */
export const getMemberLabel = (members: readonly MemberOption[], id: string) => {
  const member = id ? members.find((option) => option.id === id) : undefined;
  const { formattedMemberName, formattedDateOfBirth } = buildMemberDisplayName(member);
  return {
    memberName: formattedMemberName || capitalizeFirstLetter(member?.fullName ?? ''),
    formattedDateOfBirth,
  };
};
