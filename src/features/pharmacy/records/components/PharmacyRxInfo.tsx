import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';

import { MEDICINE_CABINET_PAST_MEDICINE } from '../../core/constants';
import { getRefillStatusTag } from '../../core/transforms/medications';
import type { MedicationDetailsResponse } from '../../core/types/cabinet';
import type { MedicationInfo } from '../../routes';
import { dollarsOf, notAvailable } from '../displayValues';

import { DetailLine } from './DetailLine';
import { PrescriptionBadges } from './PrescriptionBadges';

interface PharmacyRxInfoProps extends Partial<
  Pick<MedicationDetailsResponse, 'lastFillDetails' | 'rxStatus' | 'pastMedicineFlag' | 'dosageForm'>
> {
  medicationInfo: MedicationInfo;
  dosageStrengthAndUnit?: string;
  /** The status of the member's clinical review of this drug, if there is one. */
  clinicalReviewStatusCode?: string;
  showLastFillPrice?: boolean;
}

/** The header of the screens about one prescription. */
export function PharmacyRxInfo(props: PharmacyRxInfoProps) {
  const { medicationInfo, lastFillDetails, clinicalReviewStatusCode, showLastFillPrice } = props;
  const { t } = useTranslation();
  const isCurrent = props.pastMedicineFlag === MEDICINE_CABINET_PAST_MEDICINE.CURRENT;
  const refillStatus = isCurrent ? getRefillStatusTag(props.rxStatus) : undefined;
  return (
    <Column testID="pharmacy-rx-info">
      <Heading fontSize={20} lineHeight={28} mb={8}>
        {medicationInfo.drugName || t('screens.pharmacyRx.prescriptionNotAvailable')}
      </Heading>
      {refillStatus && (
        <PrescriptionBadges
          placement="header"
          refillStatus={refillStatus}
          clinicalReviewStatus={clinicalReviewStatusCode}
        />
      )}
      <DetailLine
        label={t('components.pharmacyRxCard.member')}
        value={medicationInfo.member || notAvailable()}
      />
      <DetailLine label={t('components.pharmacyRxCard.form')} value={props.dosageForm || notAvailable()} />
      <DetailLine
        label={t('components.pharmacyRxCard.dosage')}
        value={props.dosageStrengthAndUnit || notAvailable()}
      />
      {showLastFillPrice && lastFillDetails && (
        <DetailLine
          label={t('components.pharmacyRxCard.lastFillPrice')}
          value={dollarsOf(lastFillDetails.memberPaidAmount)}
        />
      )}
    </Column>
  );
}
