import { isRecord } from '@core/api/normalize';

import type { Claim } from './types';

export const findClaim = (claims?: readonly Claim[], claimId?: string): Claim | undefined =>
  claimId ? claims?.find((claim) => claim.claimId === claimId) : undefined;

export const detailUrlOf = (claim?: Claim): string | undefined => claim?._links?.['claims-detail-v2']?.href;

/** A claim's card is only pressable when the claim has a detail link. */
export const isAbleToViewClaimDetails = (claim?: Claim): boolean =>
  isRecord(claim?._links) && 'claims-detail-v2' in claim._links;

/** Sorts by date of service. The dates are year-first strings, so they sort chronologically. */
export const getMostRecentClaims = (claims: readonly Claim[]): readonly Claim[] =>
  [...claims].sort((one, other) => {
    const a = one.billingBeginDate ?? '';
    const b = other.billingBeginDate ?? '';
    return a === b ? 0 : a < b ? 1 : -1;
  });
