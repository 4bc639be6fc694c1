import type { CoverageType } from '@core/plan/coverageType';
import { sampleFamily } from '@resources/samples/family';
import {
  mockUICoverageMaxBenefitSpendingCardCollectionDentalDependant,
  mockUICoverageMySpendingCardCollection,
  mockUICoverageMySpendingCardCollectionDentalDependant,
  mockUICoverageSpendingCardDependantInNetwork,
  mockUICoverageSpendingCardDependantOutOfNetwork,
} from '@resources/samples/spending/coverageCards';
import {
  mockPolicySpending,
  mockPolicySpendingDentalOnly,
  mockPolicySpendingMedicalMultipleOutOfOrder,
} from '@resources/samples/spending/policies';

import {
  getIndividualDentalMaxBenefitUICardsFromPolicySpending,
  getIndividualMySpendingUICardsFromPolicySpending,
  getUISpendingCardsForIndividualMemberFromTierCollection,
  sortSpendingCategoryTiers,
} from './coverageCards';
import type { PolicySpending, SpendingTier } from './types';

const { subscriber, dependant } = sampleFamily;
const dependantsMedical = [
  mockUICoverageSpendingCardDependantInNetwork,
  mockUICoverageSpendingCardDependantOutOfNetwork,
];

it.each<[string, PolicySpending, CoverageType, string, unknown[], unknown[]]>([
  ['medical', mockPolicySpending, 'medical', subscriber.memberId, mockUICoverageMySpendingCardCollection, []],
  ['a child’s medical', mockPolicySpending, 'medical', dependant.memberId, dependantsMedical, []],
  [
    'dental',
    mockPolicySpending,
    'dental',
    dependant.memberId,
    mockUICoverageMySpendingCardCollectionDentalDependant,
    mockUICoverageMaxBenefitSpendingCardCollectionDentalDependant,
  ],
  ['another person’s dental', mockPolicySpendingDentalOnly, 'dental', dependant.memberId, [], []],
  ['vision', mockPolicySpending, 'vision', subscriber.memberId, [], []],
  ['nobody’s', mockPolicySpending, 'dental', '', [], []],
])('builds the cards for %s coverage', (_, policy, coverageType, memberId, spending, maxBenefit) => {
  const shown = [policy, coverageType, memberId] as const;
  expect(getIndividualMySpendingUICardsFromPolicySpending(...shown)).toEqual(spending);
  expect(getIndividualDentalMaxBenefitUICardsFromPolicySpending(...shown)).toEqual(maxBenefit);
});

it('sorts tiers by rank and handles an unknown amount', () => {
  const { medicalTiers } = mockPolicySpendingMedicalMultipleOutOfOrder;
  expect(sortSpendingCategoryTiers(medicalTiers).map(({ order }) => order)).toEqual([2, 4, 5]);

  const detail = { type: 'INDIVIDUAL', memberId: '1', name: null, dateOfBirth: null, limit: null } as const;
  const tier: SpendingTier = {
    name: 'PPO',
    order: 1,
    deductible: { individualDetail: [detail] },
    coinsurance: { type: 'COINSURANCE', individualDetail: [detail] },
  };
  expect(getUISpendingCardsForIndividualMemberFromTierCollection([tier], '1')).toEqual([
    { title: 'PPO', tiers: [{ limit: 0, remaining: 0, spent: 0, spendingCategoryKey: 'coinsurance' }] },
  ]);
});
