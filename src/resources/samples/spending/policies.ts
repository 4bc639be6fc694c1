import type { PolicySpending } from '@features/plan/spending/types';

import { samplePolicies } from '../family';

import {
  mockSpendingTierCollectioOutOfOrder,
  mockSpendingTierCollection,
  mockSpendingTierCollectionDental,
  mockSpendingTierCollectionDentalNoDeductible,
  mockSpendingTierCollectionMedicalNoDeductible,
  mockSpendingTierOne,
  tiersOfParents,
} from './limits';

const { first, second } = samplePolicies;

export const mockPolicySpending: PolicySpending = {
  policyId: first,
  medicalTiers: mockSpendingTierCollection,
  dentalTiers: mockSpendingTierCollectionDental,
};

export const mockPolicySpendingNoMedicalDeductible: PolicySpending = {
  ...mockPolicySpending,
  medicalTiers: mockSpendingTierCollectionMedicalNoDeductible,
};

export const mockPolicySpendingNoDentalDeductible: PolicySpending = {
  ...mockPolicySpending,
  dentalTiers: mockSpendingTierCollectionDentalNoDeductible,
};

export const mockPolicySpendingDentalOnly: PolicySpending = {
  policyId: 'KV^5530^QV1^000917^0204^20200101',
  medicalTiers: [],
  dentalTiers: tiersOfParents,
};

export const mockPolicySpendingMedicalOnly: PolicySpending = {
  policyId: second,
  medicalTiers: mockSpendingTierCollection,
  dentalTiers: [],
};

export const mockPolicySpendingMedicalMultipleOutOfOrder: PolicySpending = {
  ...mockPolicySpendingMedicalOnly,
  medicalTiers: mockSpendingTierCollectioOutOfOrder,
};

export const mockPolicySpendingMedicalOneTier: PolicySpending = {
  ...mockPolicySpendingMedicalOnly,
  medicalTiers: [mockSpendingTierOne],
};

/** The policy list in the server's response. */
export const mockSpendingResponse = [mockPolicySpending, mockPolicySpendingDentalOnly];
