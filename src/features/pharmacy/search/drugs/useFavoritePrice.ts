import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  favoritePharmacyDrugDetailsIsLoadingSelector,
  favoritePharmacyDrugPriceParamsSelector,
  favoritePharmacyDrugPricePharmacySelector,
  favoritePharmacyLocationSelector,
} from '../../core/selectors/favorite';
import { getFavoritePharmacyDrugDetails } from '../../core/slice';
import { formatNationalDrugCode } from '../../core/transforms/drugCodes';
import type { DrugDetails } from '../../core/types/drugs';

/**
 * The drug's price at the favorite pharmacy. A price comparison stores the price of its own drug and quantity in
 * the same place, so this requests the price again when the screen comes back.
 */
export function useFavoritePrice({ drugCode, recommended30DayQty }: DrugDetails, quantity?: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const favoriteId = useAppSelector(favoritePharmacyLocationSelector)?.pharmacyId;
  const stored = useAppSelector(favoritePharmacyDrugPricePharmacySelector);
  const params = useAppSelector(favoritePharmacyDrugPriceParamsSelector);
  const isLoading = useAppSelector(favoritePharmacyDrugDetailsIsLoadingSelector);

  const isOtherDrug =
    params && drugCode && formatNationalDrugCode(params.ndc) !== formatNationalDrugCode(drugCode);
  const isOtherQuantity = params && (params.qty ?? recommended30DayQty ?? quantity) !== quantity;
  const isStale = Boolean(isOtherDrug || isOtherQuantity);
  const needsRequest = isStale && isFocused && !isLoading;
  useEffect(() => {
    if (!needsRequest || !drugCode) return;
    dispatch(getFavoritePharmacyDrugDetails({ ndc: drugCode, quantity, includeExtendedSupply: true }));
  }, [dispatch, drugCode, needsRequest, quantity]);

  const isCurrent = !isLoading && !isStale && stored?.pharmacyNPI === favoriteId;
  return { price: isCurrent ? stored : undefined, isLoading };
}
