import { call, put, take } from 'redux-saga/effects';

import { trackPharmacySearchEvent } from '@core/analytics/analytics';
import { i18n } from '@resources/i18n';
import { retractToast, showToast } from '@ui/components/showToast';

import {
  fetchFavoritePharmacyLocation,
  updateFavoritePharmacyLocation,
  updatePharmacySearchResults,
} from '../slice';
import {
  appendPharmacyLocationResults,
  getUILocationsFromPharmacyLocationsResponse,
} from '../transforms/locations';
import type { LocationSearchParams, PharmacyLocationsResponse, PriceLocationMap } from '../types/pharmacies';

import { pharmacyState, type Saga } from './effects';

/** In miles. */
export const defaultRadius = 5;
export const resultsPerPage = 20;

/** Ends a locator search or a price comparison with one page of pharmacies. */
export function* showResults(
  params: LocationSearchParams,
  response: PharmacyLocationsResponse,
  priceLocationMap?: PriceLocationMap,
): Saga {
  const { favoritePharmacyLocation: favorite, searchScreen } = yield* pharmacyState();
  if (!favorite) yield put(fetchFavoritePharmacyLocation());
  const { results, showCurrentLocation } = searchScreen.pharmacySearch;
  // Distances only make sense from where the member is.
  const coordinates = showCurrentLocation ? params : undefined;
  const found = getUILocationsFromPharmacyLocationsResponse(response, { coordinates, priceLocationMap });
  // Prices may come without the opening hours, which the favorite's own record has.
  const page = found.map((location) =>
    priceLocationMap && !location.hasHoursAvailable && location.pharmacyId === favorite?.pharmacyId
      ? { ...favorite, distanceInMiles: location.distanceInMiles, meta: location.meta }
      : location,
  );
  const newestFavorite = page.find(({ pharmacyId }) => pharmacyId === favorite?.pharmacyId);
  // Otherwise the same pharmacy could be open in one place and closed in another.
  if (newestFavorite)
    yield put(
      updateFavoritePharmacyLocation({ ...newestFavorite, distanceInMiles: undefined, meta: favorite?.meta }),
    );

  const { pageNumber = 1 } = params;
  const locations = pageNumber > 1 ? appendPharmacyLocationResults(results, page) : page;
  const totalResults = response.totalPrimePharmacies;
  const hasNextPage = totalResults !== undefined && pageNumber * resultsPerPage < totalResults;
  // The total may count pharmacies that can't be listed, such as those without a place.
  const totalResultCount = hasNextPage ? totalResults : locations.length;
  yield put(updatePharmacySearchResults({ locations, totalResultCount }));
  yield call(trackPharmacySearchEvent, params, { showCurrentLocation, totalResults });
}

/** Runs until the next search cancels it, which makes the toast obsolete even if that search fails. */
export function* announceEmptyArea(topOffset: number): Saga {
  const { results } = (yield* pharmacyState()).searchScreen.pharmacySearch;
  if (results.length > 0) return;
  const text2 = i18n.t('components.toast.info.noSearchAreaResults');
  try {
    yield call(showToast, { type: 'info', text2, autoHide: true, topOffset });
    yield take(() => false);
  } finally {
    yield call(retractToast, text2);
  }
}
