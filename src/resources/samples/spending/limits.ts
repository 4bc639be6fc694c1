/*
 * Builds the spending limits of the sample policies from the bottom up: amounts go into family and
 * individual details, details into categories, and categories into network tiers. The tiers are
 * then grouped into the collections that stand for a policy's limits. Categories and details are
 * shared by reference between tiers, so editing one changes each tier that uses it.
 */
import type { SpendingCategory, SpendingDetail, SpendingTier } from '@features/plan/spending/types';

import { sampleFamily, samplePolicies } from '../family';

/** Each tier repeats the policy ID, which the app doesn't use. */
type SentTier = SpendingTier & { policyId: string };

/**
 * The union of the three family members, which lets `individual` accept any of them but no made-up
 * person.
 */
type Person = (typeof sampleFamily)[keyof typeof sampleFamily];

const { subscriber, spouse, dependant } = sampleFamily;

/**
 * Remaining is derived so that it can't disagree with the other two: 6850 and 999.5 give 5850.5.
 * Spending above the limit isn't cut off and would give a negative amount.
 */
const amounts = (limit: number, spent: number) => ({ limit, spent, remaining: limit - spent });

/**
 * A family total belongs to no one person, so the member fields are present but null.
 */
const family = (limit: number, spent: number) =>
  ({
    type: 'FAMILY',
    memberId: null,
    name: null,
    dateOfBirth: null,
    ...amounts(limit, spent),
  }) satisfies SpendingDetail;

/**
 * Joins the names with a space, so the dependant becomes 'JUNE WHITAKER'.
 */
const individual = ({ memberId, firstName, lastName, dateOfBirth }: Person, limit: number, spent: number) =>
  ({
    type: 'INDIVIDUAL',
    memberId,
    name: `${firstName} ${lastName}`,
    dateOfBirth,
    ...amounts(limit, spent),
  }) satisfies SpendingDetail;

/** An unused field that some responses include. */
const withoutDetails = { spendingDetails: null };

/**
 * The family amount is the sum of the two people in the deductible category below: 499.5 plus 500
 * is 999.5. Change them together.
 */
export const mockFamilySpendingDetails = family(6850, 999.5);
export const mockIndividualSpendingDetailsSubscriber = individual(subscriber, 3000, 500);
/**
 * A fully used limit: 100 of 100 leaves 0.
 */
export const mockIndividualSpendingDetailsSpouse = { ...individual(spouse, 100, 100), ...withoutDetails };
export const mockIndividualSpendingDetailsDependant = individual(dependant, 5000, 499.5);

/**
 * The dependant comes first here, while the out-of-pocket categories start with the subscriber.
 * Find a person by `memberId`, not by position.
 */
export const mockSpendingCategoryDeductible = {
  type: 'DEDUCTIBLE',
  familyDetail: mockFamilySpendingDetails,
  individualDetail: [mockIndividualSpendingDetailsDependant, mockIndividualSpendingDetailsSubscriber],
} satisfies SpendingCategory;

export const mockSpendingCategoryOutofPocketInNetwork = {
  type: 'OUT_OF_POCKET',
  familyDetail: family(10000, 2000),
  individualDetail: [individual(subscriber, 6000, 2000), individual(dependant, 6000, 0)],
} satisfies SpendingCategory;

/**
 * The family total of 2000 is again the sum of its members, 1250 and 750, but their limit is 8000
 * instead of the in-network 6000.
 */
export const mockSpendingCategoryOutofPocketOutOfNetwork = {
  type: 'OUT_OF_POCKET',
  familyDetail: family(10000, 2000),
  individualDetail: [individual(subscriber, 8000, 1250), individual(dependant, 8000, 750)],
} satisfies SpendingCategory;

/**
 * There is no family limit for this benefit, so `familyDetail` is null and readers must fall back
 * to the individual details.
 */
export const mockSpendingCategoryMaxBenefit = {
  type: 'MAX_BENEFIT',
  familyDetail: null,
  individualDetail: [individual(dependant, 2000, 300)],
} satisfies SpendingCategory;

/** The spending details for the first policy's medical out-of-pocket maximum. */
export const mockSpendingDetailsMedicalOutOfPocket = {
  'In-Network': mockSpendingCategoryOutofPocketInNetwork,
  'Out-of-Network': mockSpendingCategoryOutofPocketOutOfNetwork,
} satisfies Record<string, SpendingCategory>;

/**
 * `coinsurance` is null rather than left out, so the key is there even though the policy has no
 * such limit.
 */
const medicalLimits = {
  deductible: mockSpendingCategoryDeductible,
  outOfPocket: mockSpendingCategoryOutofPocketInNetwork,
  coinsurance: null,
};
const ofSecondPolicy = { ...medicalLimits, policyId: samplePolicies.second };

export const mockSpendingTier = {
  order: 1,
  name: 'In-Network',
  ...medicalLimits,
  policyId: '123',
} satisfies SentTier;
/**
 * The three tiers with orders 2, 4 and 5 have the same limits and policy. They differ only in
 * order and name, which is enough to check sorting.
 */
export const mockSpendingTierOne = {
  order: 2,
  name: 'In-Network',
  ...ofSecondPolicy,
} satisfies SentTier;
export const mockSpendingTierTwo = {
  order: 4,
  name: 'Out-Network',
  ...ofSecondPolicy,
} satisfies SentTier;
export const mockSpendingThree = { order: 5, name: 'In-Network', ...ofSecondPolicy } satisfies SentTier;

/**
 * Override the deductible after the spread, or the original category would stay. Null marks a tier
 * without that limit.
 */
export const mockSpendingTierNoDeductible = { ...mockSpendingTier, deductible: null } satisfies SentTier;

/**
 * Family spending of 1500 is made up of 900 for the dependant and 600 for the subscriber.
 */
export const mockSpendingTierOutOfNetwork = {
  order: 2,
  name: 'Out-of-Network',
  deductible: {
    type: 'DEDUCTIBLE',
    familyDetail: family(12000, 1500),
    individualDetail: [individual(dependant, 6000, 900), individual(subscriber, 6000, 600)],
  },
  outOfPocket: mockSpendingCategoryOutofPocketOutOfNetwork,
  coinsurance: null,
  policyId: '123',
} satisfies SentTier;

const dentalDeductible = {
  type: 'DEDUCTIBLE',
  familyDetail: { ...family(150, 100), ...withoutDetails },
  individualDetail: [individual(dependant, 50, 50)],
} satisfies SpendingCategory;

/**
 * Dental tiers have a maximum benefit and no `outOfPocket` key at all, so reading that key gives
 * undefined, not null.
 */
export const mockSpendingTierDental = {
  order: 1,
  name: 'In-Network',
  deductible: dentalDeductible,
  maxBenefit: mockSpendingCategoryMaxBenefit,
  coinsurance: null,
  policyId: '123',
} satisfies SentTier;

export const mockSpendingTierDentalNoDeductible = {
  ...mockSpendingTierDental,
  deductible: null,
} satisfies SentTier;

/**
 * Replaces only the individual details; the family deductible and the null family maximum come
 * from the in-network categories.
 */
export const mockSpendingTierDentalOutOfNetwork = {
  order: 2,
  name: 'Out-of-Network',
  deductible: { ...dentalDeductible, individualDetail: [individual(dependant, 100, 25)] },
  maxBenefit: { ...mockSpendingCategoryMaxBenefit, individualDetail: [individual(dependant, 1000, 150)] },
  coinsurance: null,
  policyId: '123',
} satisfies SentTier;

export const mockSpendingTierCollection = [mockSpendingTier, mockSpendingTierOutOfNetwork];
export const mockSpendingTierCollectionDental = [mockSpendingTierDental, mockSpendingTierDentalOutOfNetwork];
export const mockSpendingTierCollectionMedicalNoDeductible = [
  mockSpendingTierNoDeductible,
  mockSpendingTierOutOfNetwork,
];
/**
 * Only the in-network tier loses its deductible. The out-of-network tier still has one, so a
 * deductible can be missing from one network alone.
 */
export const mockSpendingTierCollectionDentalNoDeductible = [
  mockSpendingTierDentalNoDeductible,
  mockSpendingTierDentalOutOfNetwork,
];
/**
 * The orders run 4, 2, 5 here. Sorting by `order` gives `mockSpendingTierOne`,
 * `mockSpendingTierTwo`, then `mockSpendingThree`.
 */
export const mockSpendingTierCollectioOutOfOrder = [
  mockSpendingTierTwo,
  mockSpendingTierOne,
  mockSpendingThree,
];

/**
 * Both networks get the same amounts, but each call builds its own objects. The family deductible
 * of 75 is the spouse's 50 plus the subscriber's 25; the maximum benefit has no family figure.
 */
const limitsOfParents = (order: number, name: string) =>
  ({
    order,
    name,
    deductible: {
      type: 'DEDUCTIBLE',
      familyDetail: family(150, 75),
      individualDetail: [individual(spouse, 50, 50), individual(subscriber, 50, 25)],
    },
    maxBenefit: {
      type: 'MAX_BENEFIT',
      familyDetail: null,
      individualDetail: [individual(spouse, 1500, 420), individual(subscriber, 1500, 180)],
    },
    coinsurance: null,
    policyId: '123',
  }) satisfies SentTier;

/** The tiers of a dental policy that doesn't cover the dependant. */
export const tiersOfParents = [limitsOfParents(1, 'In-Network'), limitsOfParents(2, 'Out-of-Network')];
