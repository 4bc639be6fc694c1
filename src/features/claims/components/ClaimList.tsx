import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { LongList } from '@ui/components/LongList';

import type { ActiveFilters } from '@ui/filters/model';
import type { Claim } from '../types';

import { MemoizedClaimCard } from './MemoizedClaimCard';
import { useClaimCard } from './useClaimCard';

interface ClaimListProps {
  claims: readonly Claim[];
  /** The claims are those that pass them. */
  filters: ActiveFilters;
  onOpen: (claimId: string) => void;
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});

const keyOf = ({ claimId }: Claim) => claimId;

/** All claims that pass the filters; only the rows in view are drawn. */
export function ClaimList({ claims, filters, onOpen }: ClaimListProps) {
  const cardOf = useClaimCard(onOpen);
  const drawClaim = useCallback(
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
      subject={JSON.stringify(filters)}
      keyExtractor={keyOf}
      renderItem={drawClaim}
      paddingVertical={8}
    />
  );
}
