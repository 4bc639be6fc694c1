import { useCallback, useMemo } from 'react';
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

interface Row {
  key: string;
  record: PriorAuthReferral;
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 20, paddingVertical: 8 } });

const keyOf = ({ key }: Row) => key;

export function RecordList({ records, hasTracker, onOpen, onRefresh, ...list }: RecordListProps) {
  // Keyed by position, because a request ID can be missing or repeated.
  const rows = useMemo(() => records.map((record, index) => ({ key: String(index), record })), [records]);
  const renderRow = useCallback(
    ({ item }: { item: Row }) => (
      <View style={styles.row}>{renderPreAuthReferralCard(item.record, { hasTracker, onOpen })}</View>
    ),
    [hasTracker, onOpen],
  );
  return (
    <LongList
      {...list}
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      paddingVertical={8}
      refresh={{ refreshing: false, onRefresh }}
    />
  );
}
