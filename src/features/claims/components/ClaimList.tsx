import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { LongList } from '@ui/components/LongList';

import { trackerStateForClaim } from '../claimStatus';
import type { ActiveFilters } from '../filters/model';
import type { Claim } from '../types';

import { MemoizedClaimCard } from './MemoizedClaimCard';
import { claimCardContent } from './claimCardContent';

interface ClaimListProps {
  claims: readonly Claim[];
  /** The claims are those that pass them. */
  filters: ActiveFilters;
  onOpen: (claim: Claim) => void;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});

const keyOf = ({ claimId }: Claim) => claimId;

/** All claims that pass the filters; only the rows in view are drawn. */
export function ClaimList({ claims, filters, onOpen }: ClaimListProps) {
  const hasTracker = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  const drawClaim = useCallback(
    ({ item }: { item: Claim }) => (
      <View style={styles.row}>
        <MemoizedClaimCard
          {...claimCardContent(item)}
          claimTrackerState={hasTracker ? trackerStateForClaim(item) : undefined}
          isSummaryView
          onPress={() => onOpen(item)}
        />
      </View>
    ),
    [hasTracker, onOpen],
  );
  return (
    <LongList
      testID="filtered-claims-list"
      data={claims}
      subject={JSON.stringify(filters)}
      keyExtractor={keyOf}
      renderItem={drawClaim}
      paddingVertical={8}
    />
  );
}
