import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  favoritePharmacyDrugDetailsIsLoadingSelector,
  favoritePharmacyDrugPriceParamsSelector,
  favoritePharmacyDrugPricePharmacySelector,
  favoritePharmacyLocationSelector,
} from '../../core/selectors/favorite';
import { getFavoritePharmacyDrugDetails } from '../../core/slice';
import { strippedNationalDrugCode } from '../../core/transforms/drugCodes';
import type { DrugDetails } from '../../core/types/drugs';

/**
 * The drug's price at the favorite pharmacy. The member can pick another favorite or another quantity in the price
 * comparison, so the stored price is checked, and requested again, when this screen comes back.
 */
export function useFavoritePrice({ drugCode, recommended30DayQty }: DrugDetails, quantity: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const favoriteId = useAppSelector(favoritePharmacyLocationSelector)?.pharmacyId;
  const stored = useAppSelector(favoritePharmacyDrugPricePharmacySelector);
  const params = useAppSelector(favoritePharmacyDrugPriceParamsSelector);
  const isLoading = useAppSelector(favoritePharmacyDrugDetailsIsLoadingSelector);

  const isCurrent =
    stored?.pharmacyNPI === favoriteId &&
    strippedNationalDrugCode(params?.ndc) === strippedNationalDrugCode(drugCode) &&
    (params?.qty ?? recommended30DayQty) === quantity;

  const loadIfStale = useEffectEvent(() => {
    if (isCurrent || isLoading || !drugCode) return;
    dispatch(getFavoritePharmacyDrugDetails({ ndc: drugCode, quantity, includeExtendedSupply: true }));
  });
  useEffect(() => {
    if (isFocused && favoriteId) loadIfStale();
  }, [isFocused, favoriteId]);

  return { price: isCurrent ? stored : undefined, isLoading: isLoading && !isCurrent };
}
