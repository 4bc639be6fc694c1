import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { SkeletonContext } from '@ui/components/SkeletonContext';

import { CLAIM_CATEGORIES } from '../claimCategory';
import { CLAIM_STATUSES } from '../claimStatus';
import { StatusTrackerState } from '../types';

import { ClaimCard } from './ClaimCard';

/** Skeleton for a claim card, shown while the claims load. */
export function ClaimCardSkeleton() {
  const hasTracker = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  return (
    <SkeletonContext value={{ isLoading: true }}>
      <ClaimCard
        isSummaryView
        heading="Family Medicine Group"
        insuranceClaimCategory={CLAIM_CATEGORIES.MEDICAL}
        member="Member Name"
        serviceDate="2020-01-01"
        status={CLAIM_STATUSES.FULLY_PAID}
        total={100}
        youMayOwe={100}
        claimTrackerState={hasTracker ? StatusTrackerState.Processing : undefined}
      />
    </SkeletonContext>
  );
}
