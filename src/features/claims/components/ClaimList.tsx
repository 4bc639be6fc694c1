import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { LongList } from '@ui/components/LongList';
import type { ActiveFilters } from '@ui/filters/model';

import type { ClaimParams } from '../routes';
import type { Claim } from '../types';

import { MemoizedClaimCard } from './MemoizedClaimCard';
import { useClaimCard } from './useClaimCard';

interface ClaimListProps {
  claims: readonly Claim[];
  /** The filters already applied to `claims`. */
  filters: ActiveFilters;
  onOpen: (params: ClaimParams) => void;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});

/** Virtualized list of the filtered claims. */
export function ClaimList({ claims, filters, onOpen }: ClaimListProps) {
  const cardOf = useClaimCard(onOpen);
  const renderClaim = useCallback(
    ({ item }: { item: Claim }) => (
      <View style={styles.row}>
        <MemoizedClaimCard {...cardOf(item)} isSummaryView />
      </View>
    ),
    [cardOf],
  );
  return (
    <LongList
      testID="filtered-claims-list"
      data={claims}
      resetKey={JSON.stringify(filters)}
      renderItem={renderClaim}
      paddingVertical={8}
    />
  );
}
