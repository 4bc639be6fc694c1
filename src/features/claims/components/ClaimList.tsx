import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { LongList } from '@ui/components/LongList';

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

/** Other filters make another list, which begins at its top. */
const startAnew = { disabled: true };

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

  const list = useRef<FlashListRef<Claim>>(null);
  const begun = useRef(claims);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || begun.current === claims) return;
    begun.current = claims;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [claims, isFocused]);

  return (
    <LongList
      ref={list}
      testID="filtered-claims-list"
      data={claims}
      keyExtractor={keyOf}
      renderItem={drawClaim}
      maintainVisibleContentPosition={startAnew}
      contentContainerStyle={styles.list}
    />
  );
}
