import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  medicineCabinetDrugInfoErrorSelector,
  medicineCabinetDrugInfoLoadingSelector,
  medicineCabinetDrugInfoSelector,
  medicineCabinetMedicationDetailsErrorSelector,
  medicineCabinetMedicationDetailsLoadingSelector,
  medicineCabinetMedicationDetailsSelector,
  medicineCabinetSelectedDrugInfoSelector,
  medicineCabinetSelectedMedicationSelector,
} from '../../core/selectors/cabinet';
import { fetchMedicationDetails, fetchMedicationDrugInfo } from '../../core/slice';
import type { PharmacyRoutes } from '../../routes';
import { useLinkedRecord } from '../useLinkedRecord';

/** Loads a medication's details and drug information. */
export function useMedication(urls: PharmacyRoutes['PharmacyRxDetails']['urls']) {
  const dispatch = useAppDispatch();
  return {
    details: useLinkedRecord(
      urls.medicationDetails?.href,
      {
        url: useAppSelector(medicineCabinetSelectedMedicationSelector),
        data: useAppSelector(medicineCabinetMedicationDetailsSelector),
        isLoading: useAppSelector(medicineCabinetMedicationDetailsLoadingSelector),
        hasError: useAppSelector(medicineCabinetMedicationDetailsErrorSelector),
      },
      (href) => dispatch(fetchMedicationDetails({ medicationDetailsUrl: { href } })),
    ),
    drugInfo: useLinkedRecord(
      urls.drugInfo?.href,
      {
        url: useAppSelector(medicineCabinetSelectedDrugInfoSelector),
        data: useAppSelector(medicineCabinetDrugInfoSelector),
        isLoading: useAppSelector(medicineCabinetDrugInfoLoadingSelector),
        hasError: useAppSelector(medicineCabinetDrugInfoErrorSelector),
      },
      (href) => dispatch(fetchMedicationDrugInfo({ drugInfoUrl: { href } })),
    ),
  };
}
