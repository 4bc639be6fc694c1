import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';

import { trackerStateForClaim } from '../claimStatus';
import type { Claim } from '../types';

import { MemoizedClaimCard } from './MemoizedClaimCard';
import { claimCardContent } from './claimCardContent';

interface ClaimListProps {
  claims: readonly Claim[];
  onOpen: (claim: Claim) => void;
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});

const keyOf = ({ claimId }: Claim) => claimId;

/** All claims that pass the filters; only the rows in view are drawn. */
export function ClaimList({ claims, onOpen }: ClaimListProps) {
  const hasTracker = useFeatureFlag(FEATURE_FLAGS.CLAIM_STATUS_TRACKER);
  const drawClaim: ListRenderItem<Claim> = useCallback(
    ({ item }) => (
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
    <FlashList
      testID="filtered-claims-list"
      data={claims}
      keyExtractor={keyOf}
      renderItem={drawClaim}
      contentContainerStyle={styles.list}
    />
  );
}
