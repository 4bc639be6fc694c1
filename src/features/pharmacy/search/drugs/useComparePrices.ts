import { useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import { drugSearchLocationSelector, isUsingCurrentLocationSelector } from '../../core/selectors/drugSearch';
import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  runDrugPriceSearchWithCurrentLocation,
  runDrugPriceSearchWithMapLocation,
  runDrugPriceSearchWithSearchTerm,
} from '../../core/slice';

/** Starts and opens the price comparison of the loaded drug. Call it from a component that mounts with each load. */
export function useComparePrices(drugCode?: string, qty?: number) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const location = useAppSelector(drugSearchLocationSelector);
  const usesPosition = useAppSelector(isUsingCurrentLocationSelector);
  const [favoriteAtLoad] = useState(favorite?.pharmacyId);
  if (!location || !drugCode) return undefined;

  // The loaded prices are those around the favorite of that time, so they can't stand in for another's.
  const search = { drugCode, qty, reuseDrugSearch: favorite?.pharmacyId === favoriteAtLoad };
  const action = () => {
    if (favorite) {
      const { coordinates } = favorite;
      return runDrugPriceSearchWithMapLocation({ ...search, coordinates, isFavoritePharmacySearch: true });
    }
    if (typeof location === 'string')
      return runDrugPriceSearchWithSearchTerm({ ...search, searchTerm: location });
    const run = usesPosition ? runDrugPriceSearchWithCurrentLocation : runDrugPriceSearchWithMapLocation;
    return run({ ...search, coordinates: location });
  };

  return () => {
    dispatch(action());
    navigation.navigate('ComparePrices');
  };
}
