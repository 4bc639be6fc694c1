import { sampleFamily } from '@resources/samples/family';
import {
  mockFamilySpendingDetails as family,
  mockIndividualSpendingDetailsDependant as dependant,
  mockIndividualSpendingDetailsSubscriber as subscriber,
} from '@resources/samples/spending/limits';
import {
  mockPolicySpendingMedicalMultipleOutOfOrder,
  mockPolicySpendingNoDentalDeductible,
  mockSpendingResponse,
} from '@resources/samples/spending/policies';

import { summarizeSpending } from './summaryRows';
import type { PlanCategory, PolicySpending, SpendingCategory } from './types';

const { firstName, lastName, dateOfBirth } = sampleFamily.subscriber;
const user = { memberName: `${firstName} ${lastName}`, dateOfBirth };

const [first, second] = mockSpendingResponse.map(({ policyId }) => policyId);
const emptyTier = { name: 'PPO', order: 1, deductible: null };

it.each<[string, PlanCategory, PolicySpending[], unknown]>([
  [
    'the first medical policy',
    'Medical',
    [...mockSpendingResponse, mockPolicySpendingMedicalMultipleOutOfOrder],
    [
      [first, 'In-Network', 'DEDUCTIBLE'],
      [first, 'In-Network', 'OUT_OF_POCKET'],
    ],
  ],
  [
    'every dental policy',
    'Dental',
    [mockPolicySpendingNoDentalDeductible, mockSpendingResponse[1]],
    [
      [first, 'In-Network', 'MAX_BENEFIT'],
      [second, 'In-Network', 'DEDUCTIBLE'],
      [second, 'In-Network', 'MAX_BENEFIT'],
    ],
  ],
  ['no medical policy', 'Medical', [mockSpendingResponse[1]], []],
  ['a tier without categories', 'Dental', [{ policyId: first, dentalTiers: [emptyTier] }], []],
  ['no policy at all', 'Dental', [], undefined],
])('returns the rows for %s', (_, planCategory, policies, rows) => {
  const { processSpendingData } = summarizeSpending(policies, planCategory, user);
  expect(processSpendingData()?.map(({ policyId, tier, type }) => [policyId, tier, type])).toEqual(rows);
});

it.each<[string, Omit<SpendingCategory, 'type'>, unknown]>([
  ['the family', { familyDetail: family, individualDetail: [dependant, subscriber] }, family],
  ['its only member', { familyDetail: family, individualDetail: [dependant] }, dependant],
  ['the signed-in member', { familyDetail: null, individualDetail: [dependant, subscriber] }, subscriber],
  ['the first member when none is signed in', { individualDetail: [dependant] }, dependant],
])('shows a category by %s', (_, category, details) => {
  const { processTierCategory } = summarizeSpending([], 'Medical', user);
  expect(processTierCategory({ policyId: first, tier: 'PPO', ...category }).details).toBe(details);
});
