import * as cards from '@resources/samples/coverage/cards';
import * as highlights from '@resources/samples/coverage/highlights';
import * as members from '@resources/samples/coverage/members';
import * as plans from '@resources/samples/coverage/plans';
import { textsByKey } from '@resources/translations/contents';

import {
  getBenefitHighlightsFromCoveragePlan,
  getCopayHighlightsFromCoveragePlan,
  getCoverageSummary,
  getProgramsFromCoverage,
} from './highlights';
import { getCoverageMembers, getInitialCoverageMember, sortMembersForPicker } from './members';
import { appendUIMetaDataToCoverageResponse, getUICoverageCardsFromCoverageResponse } from './plans';
import {
  calculateSpendingCardCarouselHeight,
  determineSpendCardTitleTranslationKey,
} from './spendingCarousel';
import { getTransportationPlanType } from './transportation/planType';

const { mockUIActiveMember: child, mockUIActiveMemberSpouse: spouse } = members;
const subscriber = members.mockUIActiveMemberSubscriber;

describe('plans', () => {
  it('are numbered across the document in the order of their keys, without touching the response', () => {
    const { coverages } = plans.mockCoveragesResponseWithoutUIMeta;
    expect(appendUIMetaDataToCoverageResponse(coverages)).toEqual(plans.mockCoveragesResponse.coverages);
    expect(coverages[0].dental?.ui).toBeUndefined();
  });

  it('become cards by type, then by policy', () => {
    expect(getUICoverageCardsFromCoverageResponse(plans.mockCoveragesResponse.coverages)).toEqual(
      cards.mockUICoverageCards,
    );
  });

  it('count a dental plan without members, but give it no card', () => {
    const labeled = appendUIMetaDataToCoverageResponse([
      { policyId: '1', dental: {}, vision: null, medical: {} },
    ]);
    expect(getUICoverageCardsFromCoverageResponse(labeled)).toMatchObject([
      { uiCoverageId: 'medical-plan-2' },
    ]);
  });
});

describe('members', () => {
  it.each([
    ['medical: everyone, by relationship', plans.mockMedicalCoverage, [subscriber, spouse, child]],
    ['dental: its own list', plans.mockDentalCoverage, members.mockUIAllMemberDentalCollection],
    [
      'dental: no match on another date of birth',
      plans.mockDentalCoverageB,
      [{ ...spouse, showKeswin: undefined }],
    ],
    [
      'dental: a match in any letter case',
      {
        ...plans.mockDentalCoverage,
        dentalMembers: [{ ...members.mockDentalMemberDependant, firstName: 'June' }],
      },
      [{ ...members.mockUIActiveMemberDental, name: 'June WHITAKER' }],
    ],
  ])('%s', (_case, plan, expected) => {
    expect(getCoverageMembers(plans.mockCoverage, plan)).toEqual(expected);
  });

  it('dental: a record for each of two namesakes without a date of birth', () => {
    const [father] = plans.mockCoverage.members!.map((member) => ({ ...member, dateOfBirth: undefined }));
    const family = [father, { ...father, mid: 2 }];
    const plan = { ...plans.mockDentalCoverage, dentalMembers: family };
    const found = getCoverageMembers({ ...plans.mockCoverage, members: family }, plan);
    expect(found.map(({ mid }) => mid)).toEqual([father.mid, 2]);
  });

  const stranger = { ...child, relationshipCode: 'OTH' };

  it.each([
    ['the one with the MID', [subscriber, spouse], spouse.mid, spouse],
    ['the only one', [stranger], 1, stranger],
    ['the subscriber', [child, spouse, subscriber], 1, subscriber],
    ['the spouse before a child', [child, spouse], undefined, spouse],
    ['nobody of an unknown relationship', [stranger, stranger], 1, null],
  ])('start with %s', (_case, list, mid, expected) => {
    expect(getInitialCoverageMember(list, { mid })).toBe(expected);
  });

  it('are offered with the youngest child first', () => {
    const younger = { ...child, birthday: '2015-02-01' };
    expect(sortMembersForPicker([stranger, child, spouse, younger, subscriber])).toEqual([
      subscriber,
      spouse,
      younger,
      child,
      stranger,
    ]);
  });
});

describe('highlights', () => {
  it('show a percentage rather than a value, for medical plans only', () => {
    expect(getBenefitHighlightsFromCoveragePlan(plans.mockMedicalCoverage)).toEqual(
      highlights.mockUIBenefitHighlightMedicalCollection,
    );
    expect(getBenefitHighlightsFromCoveragePlan(plans.mockDentalCoverage)).toEqual([]);
  });

  it('sort tiers by order, and drop those without a value', () => {
    const benefitHighlights = [
      { name: 'Empty', tiers: [{ order: 1, percentage: '', value: null }] },
      { name: 'Crowns', tiers: highlights.mockBenefitHighlightDentalTierServiceCollection },
    ];
    expect(getBenefitHighlightsFromCoveragePlan({ ...plans.mockMedicalCoverage, benefitHighlights })).toEqual(
      [{ name: 'Crowns', tiers: highlights.mockUIBenefitHighlightTierDentalServiceCollection }],
    );
  });

  it('leave out incomplete copays', () => {
    const copays = [...highlights.copays, { label: 'Specialty', value: '' }, { value: '$5' }];
    expect(getCopayHighlightsFromCoveragePlan({ ...plans.mockPrescriptionDrugCoverage, copays })).toEqual(
      highlights.mockUICopayHighlightCollection,
    );
  });
});

it.each([
  [plans.mockMedicalCoverage, cards.mockUICoverageSummaryMedical],
  [plans.mockPrescriptionDrugCoverage, cards.mockUICoverageSummaryPrescriptionDrug],
  [plans.mockVisionCoverage, cards.mockUICoverageSummaryVision],
  [{ ...plans.mockVisionCoverage, planInfo: undefined }, null],
])(
  "the summary has the member's start date, and pharmacy numbers for drug plans only (%#)",
  (plan, expected) => {
    expect(getCoverageSummary(plan, child)).toStrictEqual(expected);
  },
);

it('only medical plans have programs', () => {
  const member = { ...child, showKeswin: true };
  expect(getProgramsFromCoverage(plans.mockMedicalCoverageB, member)).toEqual({
    keswin: true,
    accessHope: 'GENERAL',
  });
  expect(getProgramsFromCoverage(plans.mockDentalCoverage, member)).toEqual({
    keswin: false,
    accessHope: null,
  });
});

it.each(['In-Network', 'Out of Network', 'Preferred Network'])('translates the network tier "%s"', (name) => {
  const key = determineSpendCardTitleTranslationKey(name);
  expect(textsByKey.es.get(key)).toMatch(/\bred\b/);
});

it('the spending carousel starts as high as its tallest card', () => {
  const tier = { limit: 1, remaining: 1, spent: 0, spendingCategoryKey: 'deductible' } as const;
  const card = (count: number) => ({ title: '', tiers: Array(count).fill(tier) });
  expect([[card(1), card(3)], [card(0)], []].map(calculateSpendingCardCarouselHeight)).toEqual([405, 60, 0]);
});

it.each([
  ['VCAIDY', 'QV1', 'CALVESSA'],
  ['ZCAIDT', 'QV1', 'QZ-PELLUM-KIDS'],
  ['vcaidt', 'QY1', 'QY-MAPD'],
  ['', '', undefined],
])('group %j in %j has the transportation benefit %s', (groupNumber, corporateEntityCode, expected) => {
  expect(getTransportationPlanType({ groupNumber, corporateEntityCode })).toBe(expected);
});
