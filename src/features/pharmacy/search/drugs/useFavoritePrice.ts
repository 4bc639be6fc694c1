import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import {
  favoritePharmacyDrugPriceParamsSelector,
  favoritePharmacyDrugPricePharmacySelector,
  favoritePharmacyLocationSelector,
  isFavoritePriceComingSelector,
} from '../../core/selectors/favorite';
import { getFavoritePharmacyDrugDetails } from '../../core/slice';
import { isSameOrder } from '../../core/transforms/prices';
import type { DrugPriceEntry } from '../../core/types/drugs';

/**
 * The drug's price at the favorite pharmacy. The drug details and the price comparison store the price of their own
 * drug and quantity in the same place, so this requests the price again when the screen comes back.
 */
export function useFavoritePrice(
  { drugCode, recommended30DayQty }: Pick<DrugPriceEntry, 'drugCode' | 'recommended30DayQty'>,
  quantity?: number,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const favoriteId = useAppSelector(favoritePharmacyLocationSelector)?.pharmacyId;
  const stored = useAppSelector(favoritePharmacyDrugPricePharmacySelector);
  const params = useAppSelector(favoritePharmacyDrugPriceParamsSelector);
  const isComing = useAppSelector(isFavoritePriceComingSelector);

  const order = favoriteId && drugCode ? { ndc: drugCode, qty: quantity } : undefined;
  const isStale = Boolean(order && !(params && isSameOrder(params, order, recommended30DayQty)));
  const needsRequest = isStale && isFocused && !isComing;
  useEffect(() => {
    if (!needsRequest || !drugCode) return;
    dispatch(getFavoritePharmacyDrugDetails({ ndc: drugCode, quantity, includeExtendedSupply: true }));
  }, [dispatch, drugCode, needsRequest, quantity]);

  const isLoading = Boolean(favoriteId) && (isComing || isStale);
  return { price: !isLoading && stored?.pharmacyNPI === favoriteId ? stored : undefined, isLoading };
}
