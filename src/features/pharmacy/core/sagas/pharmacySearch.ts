import { isAxiosError } from 'axios';
import { call, put, take } from 'redux-saga/effects';

import { trackErrorEvent, trackPharmacySearchEvent } from '@core/analytics/analytics';
import { getErrorString } from '@core/api/errorText';
import { textOf } from '@core/api/normalize';
import { getUserResource } from '@core/api/resourceSagas';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import type { ResourceLink } from '@core/store/resources';
import { generateLocationParam } from '@core/utils/location';

import { readPharmacyLocations } from '../responses/pharmacies';
import { favoritePharmacyLocationSelector } from '../selectors/favorite';
import {
  pharmacyDetailLocationSelector,
  pharmacyLocationsResponseSelector,
  pharmacySearchLastParamsSelector,
} from '../selectors/pharmacySearch';
import * as actions from '../slice';
import { getUILocationsFromPharmacyLocationsResponse } from '../transforms/locations';
import type {
  LocationSearchParams,
  PharmacyLocationsResponse,
  UIPharmacyLocation,
} from '../types/pharmacies';

import { fail, fromState, send, type ActionOf, type Saga } from './effects';
import { announceEmptyArea, defaultRadius, resultsPerPage, showResults } from './searchResults';

const noStatus = -1;
const toastOffset = 120;

const searchError = (error: string) => put(actions.updateSearchError({ error, screen: 'pharmacySearch' }));

const withDefaults = (params: LocationSearchParams): LocationSearchParams => ({
  radius: defaultRadius,
  resultsPerPage,
  ...params,
  pageNumber: params.pageNumber ?? 1,
});

function* searchLink(): Saga<string | undefined> {
  return ((yield call(getUserResource, RESOURCE_NAME.PHARMACY_SEARCH)) as ResourceLink | null)?.link;
}

function* requestLocations(
  url: string | undefined,
  params: LocationSearchParams,
): Saga<PharmacyLocationsResponse | undefined> {
  const body = yield* send({ url, params });
  return body ? readPharmacyLocations(body) : undefined;
}

function describeFailure(error: unknown) {
  const response = isAxiosError<{ message?: unknown } | null>(error) ? error.response : undefined;
  return response
    ? { message: textOf(response.data?.message), status: response.status }
    : { message: getErrorString(error), status: noStatus };
}

/** Returns whether the request succeeded. */
export function* handleFetchPharmacyLocations(searchParams: LocationSearchParams): Saga<boolean> {
  yield put(actions.fetchPharmacyLocations({ searchParams }));
  try {
    const url = yield* searchLink();
    yield put(
      url
        ? actions.fetchPharmacyLocationsSuccess({ response: yield* requestLocations(url, searchParams) })
        : actions.fetchPharmacyLocationsError({ message: 'Missing resource', status: noStatus }),
    );
    return Boolean(url);
  } catch (error) {
    yield* fail(actions.fetchPharmacyLocationsError(describeFailure(error)), error);
    return false;
  } finally {
    yield put(actions.fetchPharmacyLocationsComplete());
  }
}

/** Returns whether the search ended without an error. */
export function* executePharmacyLocationSearchRequest(params: LocationSearchParams): Saga<boolean> {
  const succeeded = yield* handleFetchPharmacyLocations(withDefaults(params));
  const response = yield* fromState(pharmacyLocationsResponseSelector);
  if (!response) {
    yield searchError(succeeded ? 'No results' : 'API error');
    return false;
  }
  yield* showResults(params, response);
  return true;
}

export function* handleRunPharmacySearch({
  payload: { searchTerm, pageNumber },
}: ActionOf<typeof actions.runPharmacySearch>): Saga {
  const place = generateLocationParam(searchTerm);
  if (place) yield* executePharmacyLocationSearchRequest({ ...place, pageNumber });
  else yield searchError(`Invalid search term: ${searchTerm}`);
}

export function* handleRunPharmacySearchWithLocationId({
  payload: { pharmacyId, pageNumber },
}: ActionOf<typeof actions.runPharmacySearchWithLocationId>): Saga {
  if (pharmacyId) yield* executePharmacyLocationSearchRequest({ npiCode: pharmacyId, pageNumber });
  else yield searchError('Missing pharmacy id');
}

export function* handleRunPharmacySearchWithCurrentLocation({
  payload,
}: ActionOf<typeof actions.runPharmacySearchWithCurrentLocation>): Saga {
  const place = generateLocationParam(payload?.coordinates);
  if (place) yield* executePharmacyLocationSearchRequest({ ...place, pageNumber: payload?.pageNumber });
  else yield searchError('Missing current location');
}

export function* handleRunPharmacySearchWithMapLocation({
  payload: { coordinates, pageNumber },
}: ActionOf<typeof actions.runPharmacySearchWithMapLocation>): Saga {
  const place = generateLocationParam(coordinates);
  if (!place) yield searchError('Missing map location');
  else if (yield* executePharmacyLocationSearchRequest({ ...place, pageNumber }))
    yield* announceEmptyArea(toastOffset);
}

export function* handleLoadPharmacySearchNextPage(): Saga {
  const searchParams = yield* fromState(pharmacySearchLastParamsSelector);
  const hasLastPage = Boolean(yield* fromState(pharmacyLocationsResponseSelector));
  const lastPage = searchParams?.pageNumber ?? 1;
  // A page that never arrived is requested again, not skipped.
  yield* executePharmacyLocationSearchRequest({
    ...searchParams,
    pageNumber: hasLastPage ? lastPage + 1 : lastPage,
  });
}

/** Bypasses the shared search state, which may belong to a screen further down the stack. */
function* lookUpPharmacy(npiCode: string): Saga<UIPharmacyLocation | undefined> {
  try {
    const response = yield* requestLocations(yield* searchLink(), withDefaults({ npiCode }));
    if (response) yield call(trackPharmacySearchEvent, {}, { totalResults: response.totalPrimePharmacies });
    return getUILocationsFromPharmacyLocationsResponse(response).find(
      ({ pharmacyId }) => pharmacyId === npiCode,
    );
  } catch (error) {
    yield call(trackErrorEvent, error);
  }
}

export function* handlePharmacyDetailScreenFocused({
  payload,
}: ActionOf<typeof actions.pharmacyDetailScreenFocused>): Saga {
  const { pharmacyId } = payload ?? {};
  const held = yield* fromState(pharmacyDetailLocationSelector);
  const favorite = yield* fromState(favoritePharmacyLocationSelector);
  let location = payload?.location;
  // A search may have updated the favorite since the screen was opened with it.
  if (favorite && favorite.pharmacyId === (location?.pharmacyId ?? pharmacyId)) location = favorite;
  if (!location && pharmacyId)
    location = held?.pharmacyId === pharmacyId ? held : yield* lookUpPharmacy(pharmacyId);

  if (!(yield* fromState(favoritePharmacyLocationSelector))) {
    // `take` can't miss the result: Redux-Saga holds back what the other saga puts until this one has reached it.
    yield put(actions.fetchFavoritePharmacyLocation());
    yield take([
      actions.fetchFavoritePharmacyLocationSuccess.type,
      actions.fetchFavoritePharmacyLocationError.type,
    ]);
  }
  const error = pharmacyId ? `API error loading pharmacy: ${pharmacyId}` : 'Location or pharmacy id missing';
  yield put(
    actions.updatePharmacyDetailScreen(
      location ? { location, isReady: true } : { location: null, error, isReady: true },
    ),
  );
}
