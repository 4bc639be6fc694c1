import { isAxiosError } from 'axios';
import { call, put } from 'redux-saga/effects';

import { trackSearchEvent } from '@core/analytics/analytics';
import { ANALYTICS_SEARCH_TYPES } from '@core/analytics/analyticsTables';
import { getErrorString } from '@core/api/errorText';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { generateLocationParam } from '@core/utils/location';

import { readDrugAlternatives, readDrugPrices, readDrugSearch } from '../responses/drugs';
import {
  drugSearchLocationSelector,
  drugSearchSelectionSelector,
  latestViewedNdcSelector,
} from '../selectors/drugSearch';
import { favoritePharmacyLocationSelector } from '../selectors/favorite';
import * as actions from '../slice';
import { formatNationalDrugCode } from '../transforms/drugCodes';
import type { DrugPriceDetailResponse } from '../types/drugs';
import type { LocationSearchParams } from '../types/pharmacies';

import { fail, fromState, load, rxLink, send, type ActionOf, type Saga } from './effects';
import { defaultRadius, resultsPerPage } from './searchResults';

const shortestSearchTerm = 3;

export function* handleDrugSearch({
  payload: { searchTerm },
}: ActionOf<typeof actions.getDrugSearchResults>): Saga {
  if (searchTerm.length < shortestSearchTerm) return;
  try {
    const url = yield* rxLink(RX_RESOURCE_NAME.DRUG_SEARCH);
    const body = url && (yield* send({ url, params: { drugName: searchTerm } }));
    if (!body) {
      yield put(actions.getDrugSearchResultsError({ errorMessage: null }));
      return;
    }
    const response = readDrugSearch(body);
    yield put(actions.updateDrugSearchResults(response));
    yield call(trackSearchEvent, searchTerm, response.total, ANALYTICS_SEARCH_TYPES.DRUG);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    yield* fail(actions.getDrugSearchResultsError({ errorMessage: getErrorString(error), status }), error);
  }
}

const loadedDetails = (response: DrugPriceDetailResponse, place: LocationSearchParams) => ({
  details: { ...response.pharmacyDrugPrices[0], _links: response._links, place },
  response,
});

export function* handleGetDrugDetails({
  payload: { ndc, quantity },
}: ActionOf<typeof actions.getDrugDetails>): Saga {
  const url = yield* rxLink(RX_RESOURCE_NAME.RX_SEARCH);
  const favorite = yield* fromState(favoritePharmacyLocationSelector);
  const selection = yield* fromState(drugSearchSelectionSelector);
  const location = yield* fromState(drugSearchLocationSelector);
  const place = generateLocationParam(location && (favorite?.coordinates ?? location));
  if (!url || !selection || !place) {
    yield put(actions.getDrugDetails30DayError());
    yield put(actions.getDrugDetails90DayError());
    return;
  }

  const drugCode = formatNationalDrugCode(ndc ?? selection.drugCode);
  if (favorite)
    yield put(
      actions.getFavoritePharmacyDrugDetails({ ndc: drugCode, quantity, includeExtendedSupply: true }),
    );

  const params = {
    radius: 'latitude' in place ? defaultRadius : undefined,
    drugCode,
    ...place,
    qty: quantity,
    resultsPerPage,
  };
  const days30 = yield* load({
    url,
    params,
    read: (body) => loadedDetails(readDrugPrices(body), place),
    success: ({ response }) =>
      actions.getDrugDetails30DaySuccess({
        ...response,
        quantity: quantity ?? response.details.recommended30DayQty,
      }),
    failure: actions.getDrugDetails30DayError(),
  });
  if (!days30) {
    yield put(actions.getDrugDetails90DayError());
    return;
  }
  // Only the price comparison reads these prices. It shows them with those for 30 days, so both need the same order.
  yield* load({
    url,
    params: { ...params, '90DaySupply': true, pageNumber: 1 },
    read: (body) => loadedDetails(readDrugPrices(body), place),
    success: ({ response }) => actions.getDrugDetails90DaySuccess(response),
    failure: actions.getDrugDetails90DayError(),
  });
}

export function* handleGetPreviousDrugDetails(): Saga {
  yield put(actions.getDrugDetails({ ndc: yield* fromState(latestViewedNdcSelector) }));
}

export function* handleFetchDrugAlternatives({
  payload,
}: ActionOf<typeof actions.getDrugAlternatives>): Saga {
  yield* load({
    url: payload.href,
    read: readDrugAlternatives,
    success: ({ response }) => actions.getDrugAlternativesSuccess(response),
    failure: actions.getDrugAlternativesError(),
  });
}
