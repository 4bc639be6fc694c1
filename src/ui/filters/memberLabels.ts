import { formattedDate } from '@core/utils/dates';

import type { MemberOption } from './model';

export const capitalize = (word: string): string =>
  word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const capitalizeFirstLetter = (text: string): string => text.split(' ').map(capitalize).join(' ');

const nameOf = ({ firstName, lastName }: MemberOption): string =>
  firstName && lastName ? `${capitalize(firstName)} ${capitalize(lastName)}` : '';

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
