import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LongList } from '@ui/components/LongList';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';

import type { PrescriptionRow } from '../../../core/types/cabinet';
import { rxCardProps } from '../prescriptionRow';

import { PharmacyRxCard } from './PharmacyRxCard';

interface PharmacyRxListProps {
  prescriptions: readonly PrescriptionRow[];
  emptyStateHeading: string;
  emptyStateText: string;
  hasActiveFilters: boolean;
  /** Changing it scrolls to the top. */
  resetKey?: string;
  /** A hidden list stays mounted, so it keeps its scroll position. */
  showList?: boolean;
  onPharmacyCardPress: (prescription: PrescriptionRow) => void;
  testID?: string;
}

export function PharmacyRxList({
  prescriptions,
  emptyStateHeading,
  emptyStateText,
  hasActiveFilters,
  resetKey,
  showList = true,
  onPharmacyCardPress,
  testID,
}: PharmacyRxListProps) {
  const { t } = useTranslation();
  const renderItem = useCallback(
    ({ item }: { item: PrescriptionRow }) => (
      <View style={styles.row}>
        <PharmacyRxCard {...rxCardProps(item)} onPress={() => onPharmacyCardPress(item)} />
      </View>
    ),
    [onPharmacyCardPress],
  );

  return (
    <View style={showList ? styles.shown : styles.hidden}>
      {prescriptions.length > 0 ? (
        <LongList {...{ testID, resetKey, renderItem }} data={prescriptions} paddingVertical={8} />
      ) : (
        <ScrollView tabIndex={0} contentContainerStyle={styles.empty}>
          <ErrorScreen
            image={<ClaimsEmptyPicture />}
            heading={hasActiveFilters ? t('screens.pharmacyRx.noResultsFound') : emptyStateHeading}
            text={hasActiveFilters ? t('screens.pharmacyRx.noResultsFoundSubText') : emptyStateText}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: 'none' },
  empty: { flexGrow: 1 },
  row: { paddingHorizontal: 20, paddingVertical: 8 },
});
