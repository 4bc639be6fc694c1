import { mockPriorAuthReferralDetailsReferral } from '@resources/samples/priorAuth/details';
import {
  mockPriorAuthOne,
  mockPriorAuthReferral,
  mockPriorAuthTwo,
  mockRecommendedClinicalReview,
  mockReferrals,
} from '@resources/samples/priorAuth/records';
import type { ActiveFilters } from '@ui/filters/model';

import {
  extractUniqueMembers,
  extractUniqueReferredBy,
  extractUniqueStatuses,
  getFilteredPriorAuthsAndReferrals,
} from './filters';
import {
  getAllPriorAuthorizations,
  getAllRecommendedClinicalReviews,
  getAllReferrals,
  getAllValidPriorAuthReferrals,
  providerOf,
} from './recordTypes';
import { formatNumberOfVisits, formatValidDates, trackerStateForPriorAuth } from './statuses';
import type { PriorAuthReferral } from './types';

const bare = { authorizationType: 'PREAUTHORIZATION' };

it('splits the list by record type, and keeps referrals and reviews that have no provider', () => {
  const referral = { authorizationType: 'REFERRAL' };
  const review = { ...bare, authorizationRequestStatusCode: 'RR' };
  const list = [...mockPriorAuthReferral, bare, referral, review];
  expect(getAllPriorAuthorizations(list)).toEqual([mockPriorAuthOne, mockPriorAuthTwo]);
  expect(getAllReferrals(list)).toEqual([...mockReferrals, referral]);
  expect(getAllRecommendedClinicalReviews(list)).toEqual([mockRecommendedClinicalReview, review]);
  expect(getAllValidPriorAuthReferrals(list)).toEqual([mockPriorAuthOne, mockPriorAuthTwo, ...mockReferrals]);
});

it('picks the provider by role, falling back to the servicing one', () => {
  const servicedReferral = { ...mockPriorAuthTwo, authorizationType: 'REFERRAL' };
  const records = [mockRecommendedClinicalReview, mockReferrals[0], servicedReferral];
  expect(records.map((record) => providerOf(record)?.providerTypeCode)).toEqual([
    'ATTENDING',
    'REFERRED',
    'SERVICING',
  ]);
});

it('offers each member, provider and status once, and no nameless member', () => {
  const list = [
    { ...bare, patient: { firstName: '' }, overallAuthorizationStatusCode: 'DENIED' },
    ...mockPriorAuthReferral,
  ];
  expect(extractUniqueMembers(list).map(({ id }) => id)).toEqual([
    'MARCUS-L-WHITAKER-1981-06-16',
    'JUNE-WHITAKER-2001-01-29',
    'ELENA-WHITAKER-1980-01-19',
  ]);
  expect(extractUniqueReferredBy(list).map(({ provider }) => provider)).toEqual([
    'DR. IMANI BROOKS',
    'VOIDED',
  ]);
  expect(extractUniqueStatuses(list).map(({ status }) => status)).toEqual([
    'Denied',
    'Approved',
    'Partially',
  ]);
});

const filterable: PriorAuthReferral[] = [mockPriorAuthOne, mockPriorAuthTwo, mockReferrals[1], bare];

it.each<[ActiveFilters, number[]]>([
  [{}, [0, 1, 2, 3]],
  [{ dateRange: ['2019-04-01', '2019-04-01'] }, [0, 1]],
  [{ dateRange: ['2018-12-01', '2019-03-31'] }, [2]],
  [{ dateRange: ['2019-04-01'] }, [0, 1, 2, 3]],
  [{ dateRange: ['2019-04-01', ''] }, [0, 1, 2, 3]],
  [{ member: ['JUNE-WHITAKER-2001-01-29'] }, [1]],
  [{ provider: ['DR. OMAR HADDAD'] }, [2, 3]],
  [{ status: ['denied'] }, [1, 2, 3]],
  [{ status: ['denied'], member: ['MARCUS-L-WHITAKER-1981-06-16'] }, [2]],
])('filters by %j', (filters, positions) => {
  expect(getFilteredPriorAuthsAndReferrals(filterable, filters)).toEqual(
    positions.map((index) => filterable[index]),
  );
});

it('shows whichever valid dates a service has, unless it was denied', () => {
  expect(mockPriorAuthReferralDetailsReferral.statuses.map(formatValidDates)).toEqual([
    'Dec 4, 2018 - Feb 2, 2019',
    null,
    'Feb 2, 2020',
    'N/A',
    'Dec 4, 2018 - Feb 1, 2017',
    'N/A',
    'Nov 4, 2018',
  ]);
});

it.each([
  ['Denied', 999_999, 0],
  ['APPROVED', 999_999, 'Unlimited'],
  [undefined, 999_998, 999_998],
])('shows a %s service with %d visits as %s', (statusCode, visits, shown) => {
  expect(formatNumberOfVisits({ statusCode, visits, unlimitedLabel: 'Unlimited' })).toBe(shown);
});

it('leaves the tracker open only for a pending request', () => {
  const states = ['Pending', 'Pended', 'Denied'].map((code) =>
    trackerStateForPriorAuth({ overallAuthorizationStatusCode: code }),
  );
  expect(states).toEqual(['Processing', 'Decision', 'Decision']);
});
