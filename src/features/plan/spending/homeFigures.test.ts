import { sampleFamily } from '@resources/samples/family';
import {
  mockHomescreenDentalMaxBenefit,
  mockHomescreenMedicalOutOfPocket,
  mockHomescreenSpendingDentalAndMedical,
  mockHomescreenSpendingDentalDeductibleAndMedicalOutOfPocket,
  mockHomescreenSpendingDentalOnly,
  mockHomescreenSpendingMedicalOnly,
} from '@resources/samples/spending/homeFigures';
import {
  mockFamilySpendingDetails,
  mockIndividualSpendingDetailsDependant as dependant,
  mockIndividualSpendingDetailsSubscriber as subscriber,
  mockSpendingTier,
  mockSpendingTierDental,
} from '@resources/samples/spending/limits';
import {
  mockPolicySpending,
  mockPolicySpendingDentalOnly,
  mockPolicySpendingMedicalOnly,
  mockPolicySpendingNoMedicalDeductible,
  mockSpendingResponse,
} from '@resources/samples/spending/policies';

import {
  getLoggedInUserIndividualSpending,
  getUserSpendingForHomescreen,
  userHasSpending,
} from './homeFigures';
import type { PolicySpending, SpendingTier } from './types';

const { firstName, lastName, dateOfBirth } = sampleFamily.subscriber;
const user = { memberName: `${firstName} ${lastName}`, dateOfBirth };

const { policyId } = mockPolicySpending;
const medical = (...medicalTiers: SpendingTier[]): PolicySpending => ({
  policyId,
  medicalTiers,
  dentalTiers: [],
});
const dental = (...dentalTiers: SpendingTier[]): PolicySpending => ({
  policyId,
  medicalTiers: [],
  dentalTiers,
});
const tierWithout = (amount: 'limit' | 'spent' | 'remaining'): SpendingTier => ({
  ...mockSpendingTier,
  deductible: { type: 'DEDUCTIBLE', familyDetail: { ...mockFamilySpendingDetails, [amount]: null } },
});
const nothing = [null, null];

it.each<[string, PolicySpending[], unknown]>([
  ['one of each for both kinds of plan', mockSpendingResponse, mockHomescreenSpendingDentalAndMedical],
  [
    'the next category where there is no deductible',
    [mockPolicySpendingNoMedicalDeductible],
    mockHomescreenSpendingDentalDeductibleAndMedicalOutOfPocket,
  ],
  [
    'two for a medical plan alone',
    [{ ...mockPolicySpending, dentalTiers: null }],
    mockHomescreenSpendingMedicalOnly,
  ],
  ['two for a dental plan alone', [dental(mockSpendingTierDental)], mockHomescreenSpendingDentalOnly],
  [
    'only those whose category is there',
    [dental({ ...mockSpendingTierDental, deductible: null })],
    [null, mockHomescreenDentalMaxBenefit],
  ],
  [
    'those of the main tier, regardless of its position',
    [medical({ ...mockSpendingTier, order: 2, outOfPocket: null }, mockSpendingTier)],
    mockHomescreenSpendingMedicalOnly,
  ],
  [
    'those of the first tier when none is the main one',
    [medical({ ...mockSpendingTier, order: 3 }, { ...mockSpendingTier, order: 2, outOfPocket: null })],
    mockHomescreenSpendingMedicalOnly,
  ],
  [
    'none for an incomplete family record, whatever the member has spent',
    [medical(tierWithout('spent'))],
    [null, mockHomescreenMedicalOutOfPocket],
  ],
  [
    'nothing when no dental policy belongs to the medical one',
    [mockPolicySpendingMedicalOnly, dental(mockSpendingTierDental), mockPolicySpendingDentalOnly],
    nothing,
  ],
  [
    'nothing when one kind of plan has no category',
    [{ ...mockPolicySpending, dentalTiers: [{ name: 'PPO', order: 1 }] }],
    nothing,
  ],
  ['nothing without tiers', [medical()], nothing],
])('shows %s', (_, policies, figures) => {
  expect(getUserSpendingForHomescreen(policies, user)).toEqual(figures);
});

it.each([
  ['finds the member by name and birth date', user, subscriber],
  ['finds a member whose last name is missing', { ...user, memberName: `${user.memberName} ` }, subscriber],
  ['ignores the letter case', { ...user, memberName: user.memberName.toLowerCase() }, subscriber],
  ['uses the first record if only the name matches', { ...user, dateOfBirth: '2010-01-19' }, dependant],
])('%s', (_, currentUser, found) => {
  expect(getLoggedInUserIndividualSpending([dependant, subscriber], currentUser)).toBe(found);
});

it.each([
  [false, undefined],
  [false, []],
  [false, [medical()]],
  [true, [medical(), dental(mockSpendingTierDental)]],
])('returns %s for whether there is any spending', (hasSpending, policies) => {
  expect(userHasSpending(policies)).toBe(hasSpending);
});
