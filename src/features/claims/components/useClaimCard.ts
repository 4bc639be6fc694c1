import { useCallback } from 'react';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';

import { isAbleToViewClaimDetails } from '../claimList';
import { trackerStateForClaim } from '../claimStatus';
import { getPatientDisplayName } from '../patient';
import type { Claim } from '../types';

import type { ClaimCardProps } from './ClaimCard';

/** What a card shows of a claim. A press opens the claim's detail, if there is one. */
export function useClaimCard(onOpen: (claimId: string) => void) {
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
      onPress: isAbleToViewClaimDetails(claim) ? () => onOpen(claim.claimId) : undefined,
    }),
    [hasTracker, onOpen],
  );
}
