import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { formatPharmacySearchPhraseForDisplay } from '@core/utils/location';

import { favoritePharmacyLocationSelector } from '../../core/selectors/favorite';
import {
  pharmacySearchIsCompleteSelector,
  pharmacySearchIsMapBusySelector,
  pharmacySearchIsRunningSelector,
  pharmacySearchPhraseSelector,
  pharmacySearchResultsSelector,
  pharmacySearchShowCurrentLocationSelector,
  pharmacySearchTotalResultCountSelector,
  pharmacySearchUsingMapLocationSelector,
} from '../../core/selectors/pharmacySearch';

/** The state of the pharmacy search, which the locator and the price comparison share. */
export function usePharmacyResults() {
  const { t } = useTranslation();
  const favorite = useAppSelector(favoritePharmacyLocationSelector);
  const locations = useAppSelector(pharmacySearchResultsSelector);
  const total = useAppSelector(pharmacySearchTotalResultCountSelector);
  const phrase = useAppSelector(pharmacySearchPhraseSelector);
  const isRunning = useAppSelector(pharmacySearchIsRunningSelector);
  const isComplete = useAppSelector(pharmacySearchIsCompleteSelector) && !isRunning;
  const isLoadingMore = useAppSelector(pharmacySearchIsMapBusySelector);
  const isAtPosition = useAppSelector(pharmacySearchShowCurrentLocationSelector);
  const isMapArea = useAppSelector(pharmacySearchUsingMapLocationSelector);

  const placeLabel = () => {
    if (isAtPosition) return t('components.pharmacySearchMap.resultLabel.currentLocation');
    if (isMapArea) return t('components.pharmacySearchMap.resultLabel.mapLocation');
    return formatPharmacySearchPhraseForDisplay(phrase);
  };

  return {
    favorite,
    locations,
    total,
    phrase,
    isRunning,
    isComplete,
    isLoadingMore,
    isAtPosition,
    isMapArea,
    hasMore: locations.length > 0 && locations.length < total,
    /** An empty map area keeps its map, so the member can move it and search again. */
    showsMap: isComplete && (locations.length > 0 || isMapArea),
    placeLabel: placeLabel(),
  };
}
