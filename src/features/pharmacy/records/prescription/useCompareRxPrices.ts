import { useState } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import type { Coordinates } from '@core/utils/location';
import { usePositionRequest } from '@features/map/public';
import { isCovered } from '@ui/navigation/whenUncovered';

import { PHARMACY_LIST_TAB } from '../../core/constants';
import { isUsingCurrentLocationSelector } from '../../core/selectors/drugSearch';
import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  runDrugPriceSearchWithCurrentLocation,
  runDrugPriceSearchWithMapLocation,
  runDrugPriceSearchWithSearchTerm,
  updateDrugSearchLocation,
} from '../../core/slice';
import { PHARMACY_ROUTE_NAMES } from '../../routes';

/** Compares a drug's prices around the favorite pharmacy, else the device, else a place that the member enters. */
export function useCompareRxPrices(drugCode: string | undefined, isSpecialty: boolean | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const isUsingCurrentLocation = useAppSelector(isUsingCurrentLocationSelector);
  const { isLocating, locate } = usePositionRequest();
  const [isAskingForLocation, setIsAskingForLocation] = useState(false);

  const openComparison = () =>
    navigation.navigate(
      PHARMACY_ROUTE_NAMES.COMPARE_PRICES,
      isSpecialty ? { initialPharmacyListTab: PHARMACY_LIST_TAB.HOME_DELIVERY } : undefined,
    );

  const search = (location: string | Coordinates) => {
    if (typeof location === 'string') {
      dispatch(runDrugPriceSearchWithSearchTerm({ drugCode, searchTerm: location }));
    } else {
      dispatch(updateDrugSearchLocation(location));
      dispatch(runDrugPriceSearchWithCurrentLocation({ coordinates: location, drugCode }));
    }
  };

  const compare = async () => {
    if (favorite?.coordinates) {
      const { coordinates } = favorite;
      dispatch(runDrugPriceSearchWithMapLocation({ coordinates, drugCode, isFavoritePharmacySearch: true }));
      return openComparison();
    }
    if (!isUsingCurrentLocation) return setIsAskingForLocation(true);
    const position = await locate();
    // The member may have opened the notes or left meanwhile.
    if (!position || isCovered() || !navigation.isFocused()) return;
    if (!position.coordinates) return setIsAskingForLocation(true);
    search(position.coordinates);
    openComparison();
  };

  return {
    comparePrices: drugCode && !isLocating ? () => void compare() : undefined,
    isLocating,
    locationDialogProps: {
      visible: isAskingForLocation,
      close: () => setIsAskingForLocation(false),
      reopenDialog: () => setIsAskingForLocation(true),
      onSearch: search,
      onNavigate: openComparison,
    },
  };
}
