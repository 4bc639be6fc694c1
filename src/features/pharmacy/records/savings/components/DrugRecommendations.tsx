import { useCallback, useLayoutEffect } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  drugDetails30DayErrorSelector,
  drugDetailsLoadingSelector,
  drugDetailsRequestedQuantitySelector,
  drugDetailsSelector,
  rxssRecommendationsDrugDetailSelector,
} from '../../../core/selectors/drugSearch';
import {
  hasRecommendationsSelector,
  rxssRecommendationsErrorSelector,
  rxssRecommendationsLoadingSelector,
  rxssRecommendationsNdcSelector,
  rxssSavingsRecommendationsSelector,
} from '../../../core/selectors/savings';
import { fetchMedicineCabinetRecommendations } from '../../../core/slice';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { DrugInfo } from '../../../search/drugs/public';

import { SavingsSuggestions } from './SavingsSuggestions';

/** Loads and shows cheaper options for the drug whose details are open. */
export function DrugRecommendations() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const details = useAppSelector(drugDetailsSelector);
  const detailsLoading = useAppSelector(drugDetailsLoadingSelector);
  const detailsFailed = useAppSelector(drugDetails30DayErrorSelector);
  const { ncpdp, quantity: recommendedQuantity } =
    useAppSelector(rxssRecommendationsDrugDetailSelector) ?? {};
  const quantity = useAppSelector(drugDetailsRequestedQuantitySelector) ?? recommendedQuantity;
  const ndc = details?.drugCode;
  const canLoad = !!ndc && !!ncpdp;

  const load = useCallback(() => {
    if (ndc && ncpdp) dispatch(fetchMedicineCabinetRecommendations({ ndc, quantity, ncpdp }));
  }, [dispatch, ndc, ncpdp, quantity]);
  // A layout effect, so that an earlier result isn't painted first.
  useLayoutEffect(load, [load]);

  const isForThisDrug = useAppSelector(rxssRecommendationsNdcSelector) === ndc;
  const isLoading = useAppSelector(rxssRecommendationsLoadingSelector) || !isForThisDrug;
  const hasError = useAppSelector(rxssRecommendationsErrorSelector);
  return (
    <>
      <DrugInfo
        details={details}
        isLoading={detailsLoading}
        hasError={detailsFailed}
        seeDetails={() => navigation.navigate(PHARMACY_ROUTE_NAMES.DRUG_COVERAGE_REQUIREMENTS)}
      />
      <SavingsSuggestions
        category="recommendations"
        suggestions={useAppSelector(rxssSavingsRecommendationsSelector)}
        hasFoundSavings={useAppSelector(hasRecommendationsSelector)}
        isLoading={detailsLoading || (canLoad && isLoading)}
        // Without a request nothing is known, so the screen must not claim that this is the lowest price.
        hasError={hasError || !canLoad}
        onRetry={canLoad ? load : undefined}
      />
    </>
  );
}
