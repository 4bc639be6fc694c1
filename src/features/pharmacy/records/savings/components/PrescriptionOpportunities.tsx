import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import { medicineCabinetMedicationDetailsSelector } from '../../../core/selectors/cabinet';
import { productIdMapSelector, rxssOpportunitiesSelector } from '../../../core/selectors/savings';
import { fetchMedicineCabinetOpportunities } from '../../../core/slice';
import { setSavingsOpportunitiesPriceAndSort } from '../../../core/transforms/savings';
import { useCanRequest } from '../../../core/useCanRequest';
import type { PharmacyRoutes } from '../../../routes';
import { HeaderBlock } from '../../components/HeaderBlock';
import { PharmacyRxInfo } from '../../components/PharmacyRxInfo';
import { useClinicalReviewOf } from '../../useClinicalReviewOf';
import { useSavingsOpportunitiesAndSuggestions } from '../memberSavings';

import { SavingsSuggestions } from './SavingsSuggestions';

/** Savings on the prescription whose details are open. They were loaded with the pharmacy home document. */
export function PrescriptionOpportunities({
  medicationInfo,
  dosageForm,
  dosageAmount,
}: PharmacyRoutes['SavingsOpportunities']) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(medicineCabinetMedicationDetailsSelector);
  const ndc = medicationInfo?.nationalDrugCode ?? details?.nationalDrugCode;
  const productId = useAppSelector(productIdMapSelector)[ndc ?? ''];
  const { opportunities: records, loading, error } = useAppSelector(rxssOpportunitiesSelector);
  const { suggestions, opportunities } = useSavingsOpportunitiesAndSuggestions(records, medicationInfo?.mid);
  const { clinicalReview } = useClinicalReviewOf(details);
  const canRetry = useCanRequest(RX_RESOURCE_NAME.MEDICATION_CABINET_OPPORTUNITIES);
  return (
    <>
      {medicationInfo && (
        <HeaderBlock>
          <PharmacyRxInfo
            {...{ medicationInfo, dosageForm }}
            dosageStrengthAndUnit={dosageAmount}
            rxStatus={details?.rxStatus}
            pastMedicineFlag={details?.pastMedicineFlag}
            clinicalReviewStatusCode={clinicalReview?.statusCode}
            lastFillDetails={details?.lastFillDetails}
            showLastFillPrice
          />
        </HeaderBlock>
      )}
      <SavingsSuggestions
        category="opportunities"
        suggestions={setSavingsOpportunitiesPriceAndSort(suggestions, productId, opportunities)}
        hasFoundSavings={opportunities.some(
          ({ claim, memberSavings, savingsOptions }) =>
            claim.productId === productId &&
            (memberSavings || savingsOptions.some((option) => option.memberSavings !== 0)),
        )}
        isLoading={loading}
        hasError={error}
        onRetry={canRetry ? () => dispatch(fetchMedicineCabinetOpportunities()) : undefined}
      />
    </>
  );
}
