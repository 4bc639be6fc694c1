import { findClaim, getMostRecentClaims, isAbleToViewClaimDetails } from './claimList';

const claimOf = (claimId: string, billingBeginDate?: string) => ({ claimId, billingBeginDate });

it('sorts newest first, keeps the server order within a day, and puts undated claims last', () => {
  const claims = [
    claimOf('undated'),
    claimOf('december', '2025-12-30'),
    // The server omits unknown fields or sends null.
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

it('finds the first claim with a given ID', () => {
  const claims = [claimOf('1', '2026-01-01'), claimOf('2', '2026-01-02'), claimOf('2', '2026-01-03')];
  expect(findClaim(claims, '2')).toBe(claims[1]);
  expect([findClaim(claims, '3'), findClaim(claims, ''), findClaim(undefined, '1')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

it('allows opening a claim by the presence of its detail link alone', () => {
  const claim = claimOf('1');
  const linked = { ...claim, _links: { 'claims-detail-v2': { href: '/claims/1' } } };
  const withoutValue = { ...claim, _links: { 'claims-detail-v2': undefined } };
  const claims = [linked, withoutValue, { ...claim, _links: {} }, claim, undefined];
  expect(claims.map(isAbleToViewClaimDetails)).toEqual([true, true, false, false, false]);
});
