import type { CoverageMember, UICoverageMember } from '@features/plan/coverage/types';

import { sampleFamily } from '../family';

type Person = (typeof sampleFamily)[keyof typeof sampleFamily];

const { subscriber, spouse, dependant } = sampleFamily;

export const mockCoverageMemberPrimaryCareProvider = {
  effectiveDate: '2020-04-01',
  firstName: 'MEI',
  lastName: 'TANAKA',
  middleName: '',
  providerNumber: '304417',
};

/** With the two lists that the server sends and the app doesn't read. */
const member = (person: Person, mid: number, relationshipTypeCode: string) => ({
  ...person,
  mid,
  relationshipTypeCode,
  policyEffectiveDates: { end: '9999-12-31', start: '2020-01-01' },
  medicalGroup: [],
  primaryCareProvider: [],
});

export const mockCoverageMemberSubscriber = member(subscriber, 400218637, 'SUB');
export const mockCoverageMemberSpouse = member(spouse, 400218638, 'SPS');
export const mockCoverageMemberDependant = {
  ...member(dependant, 400218639, 'DEP'),
  primaryCareProvider: [mockCoverageMemberPrimaryCareProvider],
};

const dentalMember = ({ firstName, lastName, dateOfBirth, relationshipTypeCode }: CoverageMember) => ({
  firstName,
  lastName,
  dateOfBirth,
  relationshipTypeCode,
});

export const mockDentalMemberDependant = dentalMember(mockCoverageMemberDependant);
export const mockDentalMemberSpouse = dentalMember(mockCoverageMemberSpouse);
/** The date of birth differs from the policy's, so this record matches nobody. */
export const mockDentalMemberSubscriber = {
  ...dentalMember(mockCoverageMemberSubscriber),
  dateOfBirth: '1980-03-19',
};

const uiMember = (sent: CoverageMember): UICoverageMember => ({
  birthday: sent.dateOfBirth,
  memberId: sent.memberId,
  mid: sent.mid,
  name: `${sent.firstName} ${sent.lastName}`,
  relationshipCode: sent.relationshipTypeCode,
  policyEffectiveStartDate: '2020-01-01',
});

export const mockUIActiveMemberDental = uiMember(mockCoverageMemberDependant);
export const mockUIActiveMember = { ...mockUIActiveMemberDental, showKeswin: false };
export const mockUIActiveMemberSubscriber = { ...uiMember(mockCoverageMemberSubscriber), showKeswin: false };
export const mockUIActiveMemberSpouse = { ...uiMember(mockCoverageMemberSpouse), showKeswin: false };

/** In the order of the response, not sorted. */
export const mockUIAllMemberCollection = [
  mockUIActiveMember,
  mockUIActiveMemberSpouse,
  mockUIActiveMemberSubscriber,
];
export const mockUIAllMemberDentalCollection = [mockUIActiveMemberDental];
