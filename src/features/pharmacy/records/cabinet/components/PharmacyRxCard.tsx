import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';

import { Card } from '@ui/components/Card';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { MEDICINE_CABINET_PAST_MEDICINE, type RefillStatusTag } from '../../../core/constants';
import type { MemberId } from '../../../core/types/common';
import { DetailLine } from '../../components/DetailLine';
import { PrescriptionBadges } from '../../components/PrescriptionBadges';
import { notAvailable } from '../../displayValues';
import { useGetPrescriptionSavings } from '../../savings/usePrescriptionSavings';

export const PHARMACY_PAST_RX_MIN_HEIGHT = 92;

export interface PharmacyRxCardProps {
  drugName: string;
  /** The member's name. */
  patient?: string;
  mid?: MemberId;
  nationalDrugCode?: string;
  pastMedicineFlag?: string;
  refillDate?: string;
  refillStatus?: RefillStatusTag;
  clinicalReviewStatus?: string | null;
  dosageForm?: string;
  dosageStrengthAndUnit?: string;
  onPress: () => void;
  /** Limits each text to one line, except for the refill date. */
  isCarouselView?: boolean;
  testID?: string;
}

const useStyles = themedStyles({
  body: { px: 20, pt: 16, pb: 12, flexGrow: 1 },
  name: { fontSize: '$4', lineHeight: 24, fontWeight: '700', color: '$color', mb: 8 },
  savings: { bg: '$secondaryBlue4', px: 20, py: 6, borderBottomLeftRadius: 7, borderBottomRightRadius: 7 },
  savingsText: { size: '$2', color: '$textLight', textAlign: 'center' },
  amount: { fontWeight: '700' },
});

const frame = {
  marginHorizontal: 0,
  paddingHorizontal: 0,
  paddingVertical: 0,
  minHeight: PHARMACY_PAST_RX_MIN_HEIGHT,
};

export function PrescriptionSavingsBanner({ savingsAmount }: { savingsAmount: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.savings}>
      <Text style={styles.savingsText}>
        {t('components.rxssSavings.miniBannerHeader')} <Text style={styles.amount}>{savingsAmount}</Text>{' '}
        {t('components.rxssSavings.onThisPrescription')}
      </Text>
    </View>
  );
}

/** One prescription. Fills the available width. */
export function PharmacyRxCard(props: PharmacyRxCardProps) {
  const { refillStatus, clinicalReviewStatus, isCarouselView, testID = 'pharmacy-rx-card' } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const nameLines = useLineLimit(isCarouselView ? 1 : undefined);
  const { prescriptionSavings } = useGetPrescriptionSavings(props.nationalDrugCode, props.mid);
  const isCurrent = props.pastMedicineFlag === MEDICINE_CABINET_PAST_MEDICINE.CURRENT;
  const line = (label: string, value?: string) => (
    <DetailLine label={label} value={value || notAvailable()} isSingleLined={isCarouselView} />
  );

  return (
    <Card testID={testID} isStretched={isCarouselView} containerStackProps={frame} onPress={props.onPress}>
      <View style={styles.body}>
        <Text testID="pharmacy-rx-card-name" numberOfLines={nameLines} style={styles.name}>
          {props.drugName}
        </Text>
        {isCurrent && <PrescriptionBadges placement="card" {...{ refillStatus, clinicalReviewStatus }} />}
        {line(t('components.pharmacyRxCard.member'), props.patient)}
        {line(t('components.pharmacyRxCard.form'), props.dosageForm)}
        {line(t('components.pharmacyRxCard.dosage'), props.dosageStrengthAndUnit)}
        {isCurrent && (
          <DetailLine
            label={t('components.pharmacyRxCard.nextRefillDate')}
            value={props.refillDate || notAvailable()}
          />
        )}
      </View>
      {prescriptionSavings ? <PrescriptionSavingsBanner savingsAmount={prescriptionSavings} /> : null}
    </Card>
  );
}
