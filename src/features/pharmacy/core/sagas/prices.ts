import { all, call, cancelled, put } from 'redux-saga/effects';

import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { generateLocationParam } from '@core/utils/location';

import { DRUG_SUPPLY_COUNT, type DrugSupply } from '../constants';
import type { PriceSearch } from '../reducers/prices';
import { readDrugPrices } from '../responses/drugs';
import { drugDetailsErrorOrLoadingSelector } from '../selectors/drugSearch';
import {
  comparePricesDrugCodeSelector,
  comparePricesLastParamsSelector,
  drugPriceDetail30DayPharmaciesSelector,
  drugPriceDetail90DayPharmaciesSelector,
} from '../selectors/prices';
import * as actions from '../slice';
import {
  getMailOrderPriceFromDetailResponse,
  getPriceLocationMap,
  getUIComparePriceDrugSummaryFromDetailResponse,
  isSameOrder,
} from '../transforms/prices';
import type { DrugPriceDetailResponse, PriceRequestParams } from '../types/drugs';
import type { LocationSearchParams } from '../types/pharmacies';

import { fail, fromState, pharmacyState, rxLink, send, type ActionOf, type Saga } from './effects';
import { announceEmptyArea, defaultRadius, resultsPerPage, showResults } from './searchResults';

const toastOffset = 265;

interface Prices {
  days30: DrugPriceDetailResponse;
  days90: DrugPriceDetailResponse;
}

const paramsFor90Days = (params: PriceRequestParams) => ({ ...params, '90DaySupply': true });

/** The last request is only a fallback: after a failed first search, it is still that of the previous drug. */
export function* getComparePriceDrugCode(drugCode?: string): Saga<string | undefined> {
  return (
    drugCode ||
    (yield* fromState(comparePricesDrugCodeSelector)) ||
    (yield* fromState(comparePricesLastParamsSelector))?.drugCode
  );
}

export function* handleFetchDrugPriceDetails(
  url: string,
  params: PriceRequestParams,
  supplyType: DrugSupply,
): Saga<DrugPriceDetailResponse | undefined> {
  yield put(actions.fetchDrugPriceDetails({ params, supplyType }));
  const body = yield* send({ url, params });
  return body ? readDrugPrices(body) : undefined;
}

function* requestPrices(params: PriceRequestParams): Saga<Prices | undefined> {
  const url = yield* rxLink(RX_RESOURCE_NAME.RX_SEARCH);
  if (!url) return;
  const { days30, days90 } = (yield all({
    days30: call(handleFetchDrugPriceDetails, url, params, DRUG_SUPPLY_COUNT.DAYS_30),
    days90: call(handleFetchDrugPriceDetails, url, paramsFor90Days(params), DRUG_SUPPLY_COUNT.DAYS_90),
  })) as Partial<Prices>;
  return days30 && days90 && { days30, days90 };
}

const isSamePlace = (a: LocationSearchParams, b: LocationSearchParams) =>
  a.zipCode === b.zipCode &&
  a.cityState === b.cityState &&
  a.latitude === b.latitude &&
  a.longitude === b.longitude;

/** The prices that came with the drug details, if those are for the same drug, quantity and place. */
function* pricesOfDrugDetails({
  drugCode = '',
  qty,
  ...place
}: PriceRequestParams): Saga<Prices | undefined> {
  if (yield* fromState(drugDetailsErrorOrLoadingSelector)) return;
  const { details } = (yield* pharmacyState()).searchScreen.drugSearch;
  const { supply30Day: drug, requestedQuantity } = details;
  const { supply30DayResponse: days30, supply90DayResponse: days90 } = details;
  const isWanted =
    drug?.drugCode &&
    isSamePlace(drug.place, place) &&
    isSameOrder(
      { ndc: drug.drugCode, qty: requestedQuantity },
      { ndc: drugCode, qty },
      drug.recommended30DayQty,
    );
  return isWanted && days30 && days90 ? { days30, days90 } : undefined;
}

/** Returns whether the comparison ended without an error. */
export function* executeDrugPriceSearchRequest(
  given: PriceRequestParams,
  { reuseDrugSearch = false }: Pick<PriceSearch, 'reuseDrugSearch'> = {},
): Saga<boolean> {
  const { drugCode, qty } = given;
  const radius = given.latitude && given.longitude ? given.radius || defaultRadius : undefined;
  try {
    const loaded = reuseDrugSearch ? yield* pricesOfDrugDetails(given) : undefined;
    const params = { pageNumber: 1, resultsPerPage, ...given, radius };
    const prices = drugCode && (loaded ?? (yield* requestPrices(params)));
    if (!prices) {
      yield put(actions.runDrugPriceSearchError());
      return false;
    }

    // Stored only once both have arrived, so that the next page never follows one that failed.
    const { days30, days90 } = prices;
    yield put(actions.fetchDrugPriceDetails30DaySuccess({ params, response: days30 }));
    yield put(
      actions.fetchDrugPriceDetails90DaySuccess({ params: paramsFor90Days(params), response: days90 }),
    );

    const located = (yield* fromState(drugPriceDetail30DayPharmaciesSelector)) ?? [];
    const located90Day = (yield* fromState(drugPriceDetail90DayPharmaciesSelector)) ?? [];
    const { priceLocationMap: earlier } = (yield* pharmacyState()).comparePriceSearchScreen;
    const isFirstPage = params.pageNumber === 1;
    const priceLocationMap = getPriceLocationMap(located, located90Day, isFirstPage ? null : earlier);
    const summary = getUIComparePriceDrugSummaryFromDetailResponse(days30, { quantity: qty });
    const mailOrderEstimatedPrice = getMailOrderPriceFromDetailResponse(days30);
    yield put(actions.updateComparePriceDrugSummary({ summary }));
    // Mail order may be listed on one page only.
    if (isFirstPage || mailOrderEstimatedPrice)
      yield put(actions.updateComparePriceHomeDelivery({ mailOrderEstimatedPrice }));
    yield put(actions.updateComparePriceSearchScreen({ priceLocationMap, drugCode }));

    const pharmacies = located.map(({ fhirPharmacy }) => fhirPharmacy);
    yield* showResults(
      given,
      { pharmacies, totalPrimePharmacies: days30.totalPrimePharmacies },
      priceLocationMap,
    );
    yield put(
      actions.getFavoritePharmacyDrugDetails({ ndc: drugCode, quantity: qty, includeExtendedSupply: true }),
    );
    return true;
  } catch (error) {
    yield* fail(actions.runDrugPriceSearchError(), error);
    return false;
  } finally {
    if (yield cancelled()) yield put(actions.fetchDrugPriceDetailsCancelled());
  }
}

/** Compares at the place that was searched last, which is the one that the screen names. */
function* compare({ drugCode, qty, ...options }: PriceSearch): Saga<boolean> {
  const { searchTerm, coordinates } = (yield* pharmacyState()).comparePriceSearchScreen.place;
  const place = generateLocationParam(searchTerm || coordinates);
  if (!place) {
    yield put(actions.runDrugPriceSearchError());
    return false;
  }
  return yield* executeDrugPriceSearchRequest(
    { drugCode: yield* getComparePriceDrugCode(drugCode), ...place, qty },
    options,
  );
}

export function* handleRunDrugPriceSearch({
  payload,
}: ActionOf<
  typeof actions.runDrugPriceSearchWithSearchTerm | typeof actions.runDrugPriceSearchWithCurrentLocation
>): Saga {
  yield* compare(payload);
}

export function* handleRunDrugPriceSearchWithMapLocation({
  payload,
}: ActionOf<typeof actions.runDrugPriceSearchWithMapLocation>): Saga {
  if (yield* compare(payload)) yield* announceEmptyArea(toastOffset);
}

export function* handleRunDrugPriceSearchWithNewQuantity({
  payload,
}: ActionOf<typeof actions.runDrugPriceSearchWithNewQuantity>): Saga {
  yield* compare({ qty: payload.quantity });
}

export function* handleLoadDrugPriceSearchNextPage(): Saga {
  const params = yield* fromState(comparePricesLastParamsSelector);
  yield* executeDrugPriceSearchRequest({ ...params, pageNumber: (params?.pageNumber ?? 1) + 1 });
}
