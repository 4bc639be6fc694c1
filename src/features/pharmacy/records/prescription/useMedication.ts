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
import { medicineCabinetAllMedicationsSelector } from '../../core/selectors/prescriptions';
import { fetchMedicationDetails, fetchMedicationDrugInfo } from '../../core/slice';
import type { PharmacyRoutes } from '../../routes';
import { useLinkedRecord } from '../useLinkedRecord';

/**
 * Loads a medication's details and drug information. Until the details arrive, `medication` is its entry in the medicine
 * cabinet.
 */
export function useMedication(urls: PharmacyRoutes['PharmacyRxDetails']['urls']) {
  const dispatch = useAppDispatch();
  const detailsUrl = urls.medicationDetails?.href;
  const row = useAppSelector(medicineCabinetAllMedicationsSelector).find(
    ({ medicationDetailsUrl }) => medicationDetailsUrl?.href === detailsUrl,
  );
  const medicationDetails = useLinkedRecord(
    detailsUrl,
    {
      url: useAppSelector(medicineCabinetSelectedMedicationSelector),
      data: useAppSelector(medicineCabinetMedicationDetailsSelector),
      isLoading: useAppSelector(medicineCabinetMedicationDetailsLoadingSelector),
      hasError: useAppSelector(medicineCabinetMedicationDetailsErrorSelector),
    },
    (href) => dispatch(fetchMedicationDetails({ medicationDetailsUrl: { href } })),
  );
  return {
    medicationDetails,
    medication: medicationDetails.isLoading ? row : medicationDetails.data,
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
