import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { LongList } from '@ui/components/LongList';

import type { DetailsParams } from '../routes';
import type { PriorAuthReferral } from '../types';

import { renderPreAuthReferralCard } from './PriorAuthReferralCard';

interface RecordListProps {
  records: readonly PriorAuthReferral[];
  hasTracker: boolean;
  onOpen: (params: DetailsParams) => void;
  onRefresh?: () => void;
  resetKey: string;
  testID: string;
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 20, paddingVertical: 8 } });

export function RecordList({ records, hasTracker, onOpen, onRefresh, ...list }: RecordListProps) {
  const renderRow = useCallback(
    ({ item }: { item: PriorAuthReferral }) => (
      <View style={styles.row}>{renderPreAuthReferralCard(item, { hasTracker, onOpen })}</View>
    ),
    [hasTracker, onOpen],
  );
  return (
    <LongList
      {...list}
      data={records}
      renderItem={renderRow}
      paddingVertical={8}
      refresh={{ refreshing: false, onRefresh }}
    />
  );
}
