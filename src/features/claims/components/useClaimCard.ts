import { useCallback } from 'react';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';

import { detailUrlOf, isAbleToViewClaimDetails } from '../claimList';
import { trackerStateForClaim } from '../claimStatus';
import { getPatientDisplayName } from '../patient';
import type { ClaimParams } from '../routes';
import type { Claim } from '../types';

import type { ClaimCardProps } from './ClaimCard';

/** Maps a claim to card props. Pressing the card opens the claim's detail, if it has one and an ID to find it by. */
export function useClaimCard(onOpen: (params: ClaimParams) => void) {
  const hasTracker = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  return useCallback(
    (claim: Claim): ClaimCardProps => ({
      claimId: claim.claimId,
      heading: claim.billingProvider?.name ?? '',
      insuranceClaimCategory: claim.insuranceClaimCategory,
      member: getPatientDisplayName(claim),
      serviceDate: claim.billingBeginDate,
      status: claim.claimStatusDescription,
      total: claim.totalBilled,
      youMayOwe: claim.patientShareAmount,
      claimTrackerState: hasTracker ? trackerStateForClaim(claim) : undefined,
      onPress:
        claim.claimId && isAbleToViewClaimDetails(claim)
          ? () => onOpen({ claimId: claim.claimId, detailUrl: detailUrlOf(claim) })
          : undefined,
    }),
    [hasTracker, onOpen],
  );
}
