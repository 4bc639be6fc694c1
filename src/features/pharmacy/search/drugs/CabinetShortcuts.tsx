import { memo } from 'react';
import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { LongList } from '@ui/components/LongList';
import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';
import { useTextScale } from '@ui/theme/textScale';

import { medicineCabinetAllMedicationsSelector } from '../../core/selectors/prescriptions';
import type { PrescriptionRow } from '../../core/types/cabinet';

import { DrugSearchResultItem, rowHeight } from './DrugSearchResultItem';

const maxHeight = 220;

interface CabinetShortcutsProps {
  /** Takes the height that the content above it leaves. */
  fillsScreen: boolean;
}

/** The family's prescriptions. A press opens the drug information. */
export const CabinetShortcuts = memo(function CabinetShortcuts({ fillsScreen }: CabinetShortcutsProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isEnabled = useFeatureFlag(FEATURE_FLAGS.SHOW_PHARMACY_CONTENT_RESTRICTED_PRIME);
  const prescriptions = useAppSelector(medicineCabinetAllMedicationsSelector);
  const textScale = useTextScale();
  if (!isEnabled || prescriptions.length === 0) return null;

  const open = ({ drugName, member, pharmacyNpi, drugInfoUrl, medicationDetailsUrl }: PrescriptionRow) =>
    navigation.navigate('PharmacyRxDetails', {
      medicationInfo: { drugName, member, pharmacyNpi },
      urls: { drugInfo: drugInfoUrl, medicationDetails: medicationDetailsUrl },
      tab: 'drug-info',
    });

  const height = Math.min(maxHeight, prescriptions.length * rowHeight) * textScale;
  // The heading is at most as high as a row.
  const fullHeight = (1 + prescriptions.length) * rowHeight * textScale;
  return (
    // Leaves room for the recent searches while the keyboard is open.
    <Column
      {...(fillsScreen ? { flexGrow: 1, flexBasis: '40%', maxHeight: fullHeight } : { maxHeight: '40%' })}
      bg="$cardBackground"
    >
      <Heading
        fontSize={14}
        lineHeight={20}
        px={16}
        py={10}
        color="$drugSearchMyPrescriptions"
        bg="$drugSearchMyPrescriptionsBackground"
      >
        {t('screens.drugPharmacySearch.drugSearch.medicineCabinet.label')}
      </Heading>
      <Column {...(fillsScreen ? { flex: 1 } : { height, flexShrink: 1 })}>
        <LongList
          data={prescriptions}
          keyExtractor={(row) => row.medicationDetailsUrl?.href ?? `${row.mid} ${row.drugName}`}
          renderItem={({ item }) => (
            <DrugSearchResultItem
              testID="cabinet-shortcut"
              drugName={item.drugName}
              onPress={() => open(item)}
            />
          )}
        />
      </Column>
    </Column>
  );
});
