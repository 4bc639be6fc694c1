import type { Claim } from './types';

export const findClaim = (claims?: readonly Claim[], claimId?: string): Claim | undefined =>
  claimId ? claims?.find((claim) => claim.claimId === claimId) : undefined;

/** Only then does a press on its card lead anywhere. */
export const isAbleToViewClaimDetails = (claim?: Claim): boolean =>
  !!claim?._links && 'claims-detail-v2' in claim._links;

/** By date of service. The dates are year-first texts, so their order is that of the days. */
export const getMostRecentClaims = (claims: readonly Claim[]): readonly Claim[] =>
  [...claims].sort((one, other) => {
    const a = one.billingBeginDate ?? '';
    const b = other.billingBeginDate ?? '';
    return a === b ? 0 : a < b ? 1 : -1;
  });
