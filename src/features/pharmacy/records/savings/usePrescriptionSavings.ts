import { useAppSelector } from '@core/store/hooks';

import { allCurrentPrescriptionsNdcSelector } from '../../core/selectors/prescriptions';
import { opportunitiesSavingsSelector, productIdMapSelector } from '../../core/selectors/savings';
import type { MemberId } from '../../core/types/common';

type State = Parameters<typeof productIdMapSelector>[0];

function savingsOnDrug(state: State, ndc?: string) {
  const productId = ndc && productIdMapSelector(state)[ndc];
  return productId ? opportunitiesSavingsSelector(state)[productId] : undefined;
}

/** What the member can save on a prescription, as a dollar amount. */
export const useGetPrescriptionSavings = (nationalDrugCode?: string, mid?: MemberId) => ({
  prescriptionSavings: useAppSelector(
    (state) =>
      savingsOnDrug(state, nationalDrugCode)?.find((entry) => String(entry.mid) === String(mid))
        ?.memberSavings,
  ),
});

/** Whether any member can save on one of the current prescriptions. */
export const usePrescriptionListHasSavings = () => ({
  prescriptionListHasSavings: useAppSelector((state) =>
    allCurrentPrescriptionsNdcSelector(state).some((ndc) => savingsOnDrug(state, ndc)),
  ),
});
