/*
 * Provides the spending items for the home screen, singly and in the combinations it may receive.
 * Most items start from the medical deductible in the placeholder file and override what differs,
 * so changing that base affects them as well.
 */
import type { HomescreenSpendingItem } from '@features/plan/spending/homeFigures';

import { sampleFamily, samplePolicies } from '../family';

import { mockHomescreenMedicalDeductible } from './placeholder';

export { mockHomescreenMedicalDeductible };

/**
 * The three amounts are literals, so keep them consistent by hand: 10000 less 2000 leaves 8000.
 */
export const mockHomescreenMedicalOutOfPocket: HomescreenSpendingItem = {
  ...mockHomescreenMedicalDeductible,
  spendingCategory: 'OUT_OF_POCKET',
  limit: 10000,
  spent: 2000,
  remaining: 8000,
};

/**
 * Keeps the base's spending category, since only the plan and the amounts change. The wider type
 * keeps `spendingDetails` visible as null.
 */
export const mockHomescreenDentalDeductible: HomescreenSpendingItem & { spendingDetails: null } = {
  ...mockHomescreenMedicalDeductible,
  planCategory: 'Dental',
  limit: 150,
  spent: 100,
  remaining: 50,
  spendingDetails: null,
};

const { memberId, firstName, lastName, dateOfBirth } = sampleFamily.dependant;

/**
 * Written in full for the dependant instead of spreading the base, so changes to the base don't
 * reach it.
 */
export const mockHomescreenDentalMaxBenefit: HomescreenSpendingItem = {
  planCategory: 'Dental',
  spendingCategory: 'MAX_BENEFIT',
  policyId: samplePolicies.first,
  type: 'INDIVIDUAL',
  memberId,
  name: `${firstName} ${lastName}`,
  dateOfBirth,
  limit: 2000,
  spent: 300,
  remaining: 1700,
};

export const mockHomescreenSpendingDentalAndMedical = [
  mockHomescreenMedicalDeductible,
  mockHomescreenDentalDeductible,
];
export const mockHomescreenSpendingDentalDeductibleAndMedicalOutOfPocket = [
  mockHomescreenMedicalOutOfPocket,
  mockHomescreenDentalDeductible,
];
export const mockHomescreenSpendingDentalOnly = [
  mockHomescreenDentalDeductible,
  mockHomescreenDentalMaxBenefit,
];
export const mockHomescreenSpendingMedicalOnly = [
  mockHomescreenMedicalDeductible,
  mockHomescreenMedicalOutOfPocket,
];
export const mockHomescreenSpendingDentalMaxBenefitOnly = [mockHomescreenDentalMaxBenefit];
export const mockHomescreenMedicalOutOfPocketOnly = [mockHomescreenMedicalOutOfPocket];
