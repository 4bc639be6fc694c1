import { getFilteredClaims } from './filterClaims';
import type { Claim } from './types';

const ana = { patientFirstName: 'ANA', patientLastName: 'SOTO', patientBirthDate: '1990-02-03' };
const leo = { ...ana, patientFirstName: 'LEO', patientBirthDate: '2015-05-06' };
const [anaId, leoId] = ['ANA-SOTO-1990-02-03', 'LEO-SOTO-2015-05-06'];

const claims: Claim[] = [
  {
    ...ana,
    claimId: 'visit',
    billingBeginDate: '2025-12-31',
    billingProvider: { name: 'LAKESIDE' },
    insuranceClaimCategory: 'MEDICAL',
    claimStatusDescription: 'Paid',
  },
  {
    ...leo,
    claimId: 'teeth',
    billingBeginDate: '2025-06-15',
    billingProvider: { name: 'Harbor Dental' },
    insuranceClaimCategory: 'SERVICIOS ODONTOLÓGICOS',
    claimStatusDescription: 'PAID',
  },
  {
    ...leo,
    claimId: 'tablets',
    billingBeginDate: '2025-01-01',
    billingProvider: { name: '' },
    insuranceClaimCategory: 'PHARMACY',
    claimStatusDescription: 'Not Paid',
  },
  { claimId: 'bare' },
  { ...ana, claimId: 'misdated', billingBeginDate: '2025-02-30' },
];

const all = claims.map(({ claimId }) => claimId);

it.each([
  ['nothing', undefined, all],
  ['both ends of a range', { dateRange: ['2025-01-01', '2025-12-31'] }, ['visit', 'teeth', 'tablets']],
  ['a single day', { dateRange: ['2025-06-15', '2025-06-15'] }, ['teeth']],
  ['an incomplete range', { dateRange: ['2025-06-15'] }, all],
  ['a range without a start', { dateRange: ['', '2025-06-15'] }, all],
  ['a range with an invalid date', { dateRange: ['2025-02-30', '2025-12-31'] }, []],
  ['one member', { member: [leoId] }, ['teeth', 'tablets']],
  ['either of two members', { member: [leoId, anaId] }, ['visit', 'teeth', 'tablets', 'misdated']],
  [
    'an exact provider name',
    { provider: ['LAKESIDE', 'HARBOR DENTAL'] },
    ['visit', 'tablets', 'bare', 'misdated'],
  ],
  ['a category', { insuranceClaimCategory: ['servicios odontológicos'] }, ['teeth', 'bare', 'misdated']],
  ['a status in any case', { claimStatusDescription: ['paid'] }, ['visit', 'teeth', 'bare', 'misdated']],
  ['a member and a status', { member: [leoId], claimStatusDescription: ['paid'] }, ['teeth']],
])('filters by %s', (_, filters, expected) => {
  expect(getFilteredClaims(claims, filters).map(({ claimId }) => claimId)).toEqual(expected);
});
