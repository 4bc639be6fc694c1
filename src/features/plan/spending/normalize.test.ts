import { mockFamilySpendingDetails, mockSpendingTier } from '@resources/samples/spending/limits';

import { getUserSpendingForHomescreen } from './homeFigures';
import { normalizePolicies } from './normalize';
import { summarizeSpending } from './summaryRows';
import type { SpendingTier } from './types';

const user = { memberName: '', dateOfBirth: '' };

const tierOf = (limit: number, order?: number) =>
  ({
    ...mockSpendingTier,
    name: `${limit}`,
    order,
    deductible: { type: 'DEDUCTIBLE', familyDetail: { ...mockFamilySpendingDetails, limit } },
  }) as SpendingTier;

it.each([
  [[tierOf(500), tierOf(100, 1)], 100],
  [[tierOf(500), tierOf(100, 2)], 100],
  [[tierOf(100), tierOf(500)], 100],
])('shows the same main tier everywhere when tiers lack their order (%#)', (medicalTiers, limit) => {
  const policies = normalizePolicies([{ policyId: '1', medicalTiers }]);
  const [row] = summarizeSpending(policies, 'Medical', user).processSpendingData() ?? [];
  const [figure] = getUserSpendingForHomescreen(policies, user);
  expect([row.details?.limit, figure?.limit]).toEqual([limit, limit]);
});

it("titles the family's amounts as such when a later version of the service names them otherwise", () => {
  const tier = tierOf(500, 1);
  Object.assign(tier.deductible?.familyDetail ?? {}, { type: 'SUBSCRIBER_AND_SPOUSE' });
  const policies = normalizePolicies([{ policyId: '1', medicalTiers: [tier] }]);
  expect(getUserSpendingForHomescreen(policies, user)[0]?.type).toBe('FAMILY');
});
