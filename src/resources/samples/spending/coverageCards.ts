/*
 * Provides the spending cards as the coverage screens receive them: a network title with one or
 * more limits. `line` builds each limit and works out the remaining amount. The figures repeat
 * those of the tiers in the limits samples, so the two sets must be edited together.
 */
import type { UICoverageSpendingCard } from '@features/plan/spending/coverageCards';
import type { CategoryKey } from '@features/plan/spending/types';

/**
 * Remaining is always limit minus spent: 5000 and 499.5 give 4500.5. There is no floor at zero, so
 * spending above the limit would give a negative number.
 */
const line = (spendingCategoryKey: CategoryKey, limit: number, spent: number) => ({
  limit,
  remaining: limit - spent,
  spendingCategoryKey,
  spent,
});

export const mockUICoverageSpendingCardDependantInNetwork: UICoverageSpendingCard = {
  title: 'In-Network',
  tiers: [line('deductible', 5000, 499.5), line('outOfPocket', 6000, 0)],
};

/**
 * Deductible 900 of 6000 leaves 5100, and out-of-pocket 750 of 8000 leaves 7250.
 */
export const mockUICoverageSpendingCardDependantOutOfNetwork: UICoverageSpendingCard = {
  title: 'Out-of-Network',
  tiers: [line('deductible', 6000, 900), line('outOfPocket', 8000, 750)],
};

/** The subscriber's own cards. */
export const mockUICoverageMySpendingCardCollection: UICoverageSpendingCard[] = [
  { title: 'In-Network', tiers: [line('deductible', 3000, 500), line('outOfPocket', 6000, 2000)] },
  { title: 'Out-of-Network', tiers: [line('deductible', 6000, 600), line('outOfPocket', 8000, 1250)] },
];

/**
 * The in-network deductible is used up, 50 of 50, so its remaining amount is 0. Out of network, 75
 * of 100 is left.
 */
export const mockUICoverageMySpendingCardCollectionDentalDependant: UICoverageSpendingCard[] = [
  { title: 'In-Network', tiers: [line('deductible', 50, 50)] },
  { title: 'Out-of-Network', tiers: [line('deductible', 100, 25)] },
];

export const mockUICoverageMaxBenefitSpendingCardCollectionDentalDependant: UICoverageSpendingCard[] = [
  { title: 'In-Network', tiers: [line('maxBenefit', 2000, 300)] },
  { title: 'Out-of-Network', tiers: [line('maxBenefit', 1000, 150)] },
];

/** The dental-only policy doesn't cover the dependant. */
export const mockUICoverageMaxBenefitSpendingCardCollectionDentalOnlyDependant: UICoverageSpendingCard[] = [];

/** The input for a spending summary card. */
export const mockSpendingCard = {
  planCategory: 'Medical',
  spendingCategoryType: 'DEDUCTIBLE',
  spendingTier: 'In-Network',
  details: {
    type: 'INDIVIDUAL',
    memberId: '123456789',
    name: 'MEMBER NAME',
    dateOfBirth: '01-31-1990',
    limit: 1000,
    spent: 400,
    remaining: 600,
    spendingDetails: null,
  },
} as const;
