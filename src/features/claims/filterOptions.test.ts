import {
  extractUniqueClaimCategories,
  extractUniqueClaimProviders,
  extractUniqueClaimStatuses,
  extractUniqueMembers,
  getClaimsMinimumFromDateRange,
} from './filterOptions';
import type { Claim } from './types';

const ana = { patientFirstName: 'ANA', patientLastName: 'SOTO', patientBirthDate: '1990-02-03' };

const claims: Claim[] = [
  { ...ana, claimId: '1', billingProvider: { name: 'LAKESIDE' }, billingBeginDate: '2025-03-01' },
  { ...ana, claimId: '2', billingProvider: { name: 'HARBOR' }, billingBeginDate: '2025-04-01' },
  { ...ana, claimId: '3', billingProvider: { name: 'LAKESIDE' }, billingBeginDate: '2025-09-01' },
  { ...ana, claimId: '4', patientMiddleInitial: 'L', billingBeginDate: '2024-02-30' },
  {
    ...ana,
    claimId: '5',
    patientBirthDate: '',
    claimStatusDescription: 'Paid',
    insuranceClaimCategory: 'DENTAL',
  },
  { claimId: '6', claimStatusDescription: 'PAID', insuranceClaimCategory: 'DENTAL' },
];

it('lists each distinct value in the claims once', () => {
  expect(extractUniqueMembers(claims)).toEqual([
    {
      id: 'ANA-SOTO-1990-02-03',
      firstName: 'ANA',
      middleInitial: undefined,
      lastName: 'SOTO',
      dateOfBirth: '1990-02-03',
    },
    expect.objectContaining({ id: 'ANA-L-SOTO-1990-02-03', middleInitial: 'L' }),
  ]);
  expect(extractUniqueClaimStatuses(claims)).toEqual([
    { claimId: '1', claimStatusDescription: undefined },
    { claimId: '5', claimStatusDescription: 'Paid' },
  ]);
  expect(extractUniqueClaimCategories(claims)).toEqual([
    { claimId: '1', insuranceClaimCategory: undefined },
    { claimId: '5', insuranceClaimCategory: 'DENTAL' },
  ]);
});

it('sorts providers by their first claim in the list, newest first', () => {
  expect(extractUniqueClaimProviders(claims.slice(0, 3))).toEqual([
    { id: '2', provider: 'HARBOR', billingBeginDate: '2025-04-01' },
    { id: '1', provider: 'LAKESIDE', billingBeginDate: '2025-03-01' },
  ]);
});

it('finds the earliest valid date', () => {
  expect(getClaimsMinimumFromDateRange(claims)).toBe('2025-03-01');
  expect([getClaimsMinimumFromDateRange([{ claimId: '1' }]), getClaimsMinimumFromDateRange()]).toEqual([
    '',
    '',
  ]);
});
