import type { HomescreenSpendingItem } from '@features/plan/spending/homeFigures';

import { samplePolicies } from '../policyIds';

/** The dashboard's skeleton. It has a module of its own, so the app doesn't ship the other samples. */
export const mockHomescreenMedicalDeductible: HomescreenSpendingItem = {
  policyId: samplePolicies.first,
  planCategory: 'Medical',
  spendingCategory: 'DEDUCTIBLE',
  type: 'FAMILY',
  memberId: null,
  name: null,
  dateOfBirth: null,
  limit: 6850,
  spent: 999.5,
  remaining: 5850.5,
};
