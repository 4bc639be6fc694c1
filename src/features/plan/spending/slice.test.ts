import { sampleFamily } from '@resources/samples/family';
import { mockUICoverageMySpendingCardCollection } from '@resources/samples/spending/coverageCards';
import {
  mockSpendingDetailsMedicalOutOfPocket,
  mockSpendingTierOne,
  mockSpendingTierTwo,
} from '@resources/samples/spending/limits';
import { mockPolicySpendingMedicalOnly, mockSpendingResponse } from '@resources/samples/spending/policies';

import {
  getSpendingError,
  getSpendingSuccess,
  initialState,
  processDataForCoverageDetailScreen,
  processSpendingDetails,
  resetCoverageDetailScreen,
  spendingSlice,
  type SpendingSliceState,
} from './slice';
import type { CategoryType, PolicySpending } from './types';

const { reducer } = spendingSlice;
const after = (...actions: Parameters<typeof reducer>[1][]): SpendingSliceState =>
  actions.reduce<SpendingSliceState>(reducer, initialState);

const loaded = getSpendingSuccess({ tieredSpendingSummary: mockSpendingResponse });
const [{ policyId }] = mockSpendingResponse;
const outOfPocket = { policyId, planCategory: 'Medical', spendingCategoryType: 'OUT_OF_POCKET' } as const;
const shown = {
  activeMember: sampleFamily.subscriber,
  coverage: { policyId },
  coverageType: 'medical',
  hasSpendingAccess: true,
} as const;

it('keeps the last successful response', () => {
  expect(after(loaded, getSpendingError())).toMatchObject({
    spendingPerPolicy: mockSpendingResponse,
    spendingError: true,
  });
  expect(after(loaded, getSpendingError(), getSpendingSuccess({}))).toEqual(initialState);
});

it('lists the selected category by tier, keeping the last record for a duplicate name', () => {
  expect(after(loaded, processSpendingDetails(outOfPocket))).toMatchObject({
    spendingDetails: mockSpendingDetailsMedicalOutOfPocket,
    spendingDetailsTiers: ['In-Network', 'Out-of-Network'],
    spendingDetailsTierDetails: { planCategory: 'Medical', spendingCategoryType: 'OUT_OF_POCKET' },
  });
  const last = { ...mockSpendingTierOne, outOfPocket: { type: 'OUT_OF_POCKET' as const } };
  const namesakes: PolicySpending = {
    ...mockPolicySpendingMedicalOnly,
    medicalTiers: [mockSpendingTierOne, mockSpendingTierTwo, last],
  };
  const state = after(
    getSpendingSuccess({ tieredSpendingSummary: [namesakes] }),
    processSpendingDetails({ ...outOfPocket, policyId: namesakes.policyId }),
  );
  expect(state.spendingDetailsTiers).toEqual(['In-Network', 'Out-Network']);
  expect(state.spendingDetails['In-Network']).toEqual(last.outOfPocket);
});

it.each([
  ['another category that no tier has', { spendingCategoryType: 'COINSURANCE' as const }, false, []],
  ['an unknown policy', { policyId: 'unknown' }, true, ['In-Network', 'Out-of-Network']],
  ['no category', { spendingCategoryType: '' as CategoryType }, true, ['In-Network', 'Out-of-Network']],
])('handles switching to %s', (_, change, isError, tiers) => {
  const choices = [outOfPocket, { ...outOfPocket, ...change }].map(processSpendingDetails);
  expect(after(loaded, ...choices)).toMatchObject({
    spendingDetailsError: isError,
    spendingDetailsTiers: tiers,
  });
});

it.each([
  ['fills', {}, mockUICoverageMySpendingCardCollection],
  ['for another coverage, clears', { coverageType: 'vision' as const }, []],
  ['for an unknown policy, clears', { coverage: null }, []],
  [
    'without access, keeps',
    { hasSpendingAccess: false, coverage: null },
    mockUICoverageMySpendingCardCollection,
  ],
])('%s the coverage detail cards', (_, change, cards) => {
  const state = after(loaded, ...[shown, { ...shown, ...change }].map(processDataForCoverageDetailScreen));
  expect(state.coverageDetailScreen.mySpendingCards).toEqual(cards);
  expect(reducer(state, resetCoverageDetailScreen()).coverageDetailScreen.mySpendingCards).toEqual([]);
});
