import { NOT_AVAILABLE } from '../../core/constants';
import type { PrescriptionRow } from '../../core/types/cabinet';
import type { PharmacyRoutes } from '../../routes';
import { dosageOf } from '../displayValues';

import type { PharmacyRxCardProps } from './components/PharmacyRxCard';

export const rxCardProps = (row: PrescriptionRow): Omit<PharmacyRxCardProps, 'onPress'> => ({
  drugName: row.drugName,
  patient: row.member,
  mid: row.mid,
  nationalDrugCode: row.nationalDrugCode,
  pastMedicineFlag: row.pastMedicineFlag,
  // The card translates a missing value.
  refillDate: row.refillDate === NOT_AVAILABLE ? undefined : row.refillDate,
  refillStatus: row.refillStatus,
  clinicalReviewStatus: row.clinicalReviewStatus,
  dosageForm: row.dosageForm,
  dosageStrengthAndUnit: dosageOf(row),
});

export const rxDetailsParams = (row: PrescriptionRow): PharmacyRoutes['PharmacyRxDetails'] => ({
  medicationInfo: {
    drugName: row.drugName,
    member: row.member,
    pharmacyNpi: row.pharmacyNpi,
    nationalDrugCode: row.nationalDrugCode,
  },
  urls: { drugInfo: row.drugInfoUrl, medicationDetails: row.medicationDetailsUrl },
});
