import { buildMemberDisplayName, getMemberLabel } from './memberLabels';

const members = [
  { id: 'ana', firstName: 'ANA', middleInitial: 'L', lastName: 'soto', dateOfBirth: '1990-02-03' },
  { id: 'brooks', fullName: 'DR. IMANI  BROOKS' },
  { id: 'half', firstName: 'LEO', dateOfBirth: '2015-05-06' },
];

it.each([
  ['ana', 'Ana Soto', 'Ana Soto', 'Feb 3, 1990'],
  ['brooks', 'Dr. Imani  Brooks', '', ''],
  ['half', '', '', 'May 6, 2015'],
  ['nobody', '', '', ''],
])('labels %s', (id, label, option, birthDate) => {
  expect(getMemberLabel(members, id)).toEqual({ memberName: label, formattedDateOfBirth: birthDate });
  expect(buildMemberDisplayName(members.find((member) => member.id === id))).toEqual({
    formattedMemberName: option,
    formattedDateOfBirth: birthDate,
  });
});
