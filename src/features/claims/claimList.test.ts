import { findClaim, getMostRecentClaims, isAbleToViewClaimDetails } from './claimList';

const claimOf = (claimId: string, billingBeginDate?: string) => ({ claimId, billingBeginDate });

it('puts the newest claims first, those of one day in the order of the server, and those without a day last', () => {
  const claims = [
    claimOf('undated'),
    claimOf('december', '2025-12-30'),
    // The server leaves out what it doesn't know, or writes null.
    claimOf('null', null as never),
    claimOf('january', '2026-01-02'),
    claimOf('same day', '2026-01-02'),
    claimOf('oldest', '2024-06-01'),
  ];
  const before = [...claims];
  expect(getMostRecentClaims(claims).map(({ claimId }) => claimId)).toEqual([
    'january',
    'same day',
    'december',
    'oldest',
    'undated',
    'null',
  ]);
  expect(claims).toEqual(before);
});

it('finds the first claim with an identifier', () => {
  const claims = [claimOf('1', '2026-01-01'), claimOf('2', '2026-01-02'), claimOf('2', '2026-01-03')];
  expect(findClaim(claims, '2')).toBe(claims[1]);
  expect([findClaim(claims, '3'), findClaim(claims, ''), findClaim(undefined, '1')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

it('opens a claim only by the link to its detail', () => {
  const claim = claimOf('1');
  const linked = { ...claim, _links: { 'claims-detail-v2': { href: '/claims/1' } } };
  expect([linked, { ...claim, _links: {} }, claim, undefined].map(isAbleToViewClaimDetails)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
