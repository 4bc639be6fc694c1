import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';

import { drugSearchLocationSelector, isUsingCurrentLocationSelector } from '../../core/selectors/drugSearch';
import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  runDrugPriceSearchWithCurrentLocation,
  runDrugPriceSearchWithMapLocation,
  runDrugPriceSearchWithSearchTerm,
} from '../../core/slice';

/** Starts and opens the price comparison of the loaded drug. */
export function useComparePrices(drugCode?: string, qty?: number) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const location = useAppSelector(drugSearchLocationSelector);
  const usesPosition = useAppSelector(isUsingCurrentLocationSelector);
  if (!location || !drugCode) return undefined;

  const search = { drugCode, qty, reuseDrugSearch: true };
  const action = () => {
    if (favorite?.coordinates) {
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
