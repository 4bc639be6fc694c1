import { call, put, race, take } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { isRecord } from '@core/api/normalize';
import { createRecentSaves } from '@core/api/recentSaves';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { i18n } from '@resources/i18n';
import { retractToast, showToast } from '@ui/components/showToast';

import { NOT_AVAILABLE } from '../constants';
import { readDrugPrices } from '../responses/drugs';
import { readPharmacy } from '../responses/pharmacies';
import * as actions from '../slice';
import { toUILocation } from '../transforms/locations';
import { formatPrice, isSameOrder, pharmacyPricesOf } from '../transforms/prices';
import type { FavoritePharmacyChange, UIPharmacyLocation } from '../types/pharmacies';

import { fail, load, pharmacyState, rxLink, send, type ActionOf, type Saga } from './effects';

const errorToastTime = 10_000;
const errorText = () => i18n.t('components.toast.error.saveFavoritePharmacyError');

const isSame = (a: UIPharmacyLocation | null, b: UIPharmacyLocation | null) =>
  a?.pharmacyId === b?.pharmacyId;

const saves = createRecentSaves<UIPharmacyLocation | null>();

/** Replaces the previous favorite in later responses. A newer one, which was set on another device, stays. */
function keepChange(previous: UIPharmacyLocation | null, favorite: UIPharmacyLocation | null): void {
  if (isSame(previous, favorite)) return;
  // Its prices belong to the drug that is on screen now.
  const withoutPrices = favorite && { ...favorite, meta: undefined };
  saves.add((received) => (isSame(received, previous) ? withoutPrices : received));
}

function* requestFavorite(): Saga<UIPharmacyLocation | null> {
  const body = yield* send({ url: yield* rxLink(RX_RESOURCE_NAME.FAVORITE_PHARMACY_DETAILS) });
  if (body === '' || (isRecord(body) && Object.keys(body).length === 0)) return saves.applyTo(null);
  const pharmacy = readPharmacy(body);
  if (!pharmacy) throw new Error('The favorite pharmacy is incomplete.');
  return saves.applyTo(toUILocation(pharmacy));
}

export function* handleFetchFavoritePharmacyLocation(): Saga {
  try {
    // The response would undo a change that is being saved.
    if ((yield* pharmacyState()).isFavoritePharmacySaving) {
      yield put(actions.fetchFavoritePharmacyLocationError());
      return;
    }
    // Nor may it undo a change that the member makes after the request was sent.
    const { favorite } = (yield race({
      favorite: call(requestFavorite),
      change: take([actions.setFavoritePharmacy.type, actions.removeFavoritePharmacy.type]),
    })) as { favorite?: UIPharmacyLocation | null };
    yield put(
      favorite === undefined
        ? actions.fetchFavoritePharmacyLocationError()
        : actions.fetchFavoritePharmacyLocationSuccess(favorite),
    );
    if (favorite) yield* repriceShownDrug();
  } catch (error) {
    yield* fail(actions.fetchFavoritePharmacyLocationError(), error);
  }
}

export function* updateFavoritePharmacyError(
  location: UIPharmacyLocation | null,
  { displayToastError = false } = {},
): Saga {
  yield put(actions.setFavoritePharmacyError({ error: true, favoritePharmacyLocation: location }));
  if (!displayToastError) return;
  yield call(showToast, {
    type: 'error',
    text2: errorText(),
    autoHide: true,
    visibilityTime: errorToastTime,
    topOffset: 120,
  });
}

/** Returns whether the server has confirmed the change. */
function* saveFavorite(favorite: UIPharmacyLocation | null): Saga<boolean> {
  const data: FavoritePharmacyChange = { favoritePharmacyNpi: favorite?.pharmacyId ?? null };
  try {
    const url = yield* rxLink(RX_RESOURCE_NAME.FAVORITE_PHARMACY);
    const saved = (yield* send({ method: 'PUT', url, data })) as Partial<FavoritePharmacyChange> | null;
    return !favorite || Boolean(saved?.favoritePharmacyNpi);
  } catch (error) {
    yield call(trackErrorEvent, error);
    return false;
  }
}

/** A lost response doesn't tell whether the server has made the change. `last` is what it held before. */
function* favoriteAfterFailure(last: UIPharmacyLocation | null): Saga<UIPharmacyLocation | null> {
  try {
    const favorite = yield* requestFavorite();
    return isSame(favorite, last) ? last : favorite;
  } catch (error) {
    yield call(trackErrorEvent, error);
    return last;
  }
}

/**
 * For a favorite that arrives or changes while a drug is on screen. The server prices the favorite that it has stored,
 * so this has to follow the save.
 */
function* repriceShownDrug(): Saga {
  const { api, comparePriceSearchScreen: comparison, searchScreen } = yield* pharmacyState();
  const { supply30Day, requestedQuantity } = searchScreen.drugSearch.details;
  const ndc = comparison.drugCode ?? supply30Day?.drugCode;
  const quantity = comparison.drugCode ? api.drugPriceDetail.days30.params?.qty : requestedQuantity;
  if (ndc) yield put(actions.getFavoritePharmacyDrugDetails({ ndc, quantity, includeExtendedSupply: true }));
}

function* shownFavorite(): Saga<UIPharmacyLocation | null> {
  return (yield* pharmacyState()).favoritePharmacyLocation ?? null;
}

/**
 * Saves one change at a time, so that the server ends up with the last one. If that fails, the screen goes back to
 * the favorite that the server holds.
 */
export function* handleChangeFavoritePharmacy(
  action: ActionOf<typeof actions.setFavoritePharmacy | typeof actions.removeFavoritePharmacy>,
): Saga {
  let held = actions.setFavoritePharmacy.match(action)
    ? (action.payload.previousLocation ?? null)
    : action.payload.favoritePharmacyLocation;
  yield call(retractToast, errorText());
  let wanted = yield* shownFavorite();
  while (!isSame(wanted, held)) {
    const previous = held;
    held = (yield* saveFavorite(wanted)) ? wanted : yield* favoriteAfterFailure(previous);
    keepChange(previous, held);
    const isLastChange = isSame(wanted, yield* shownFavorite());
    if (isLastChange && !isSame(wanted, held))
      yield* updateFavoritePharmacyError(held, { displayToastError: true });
    wanted = yield* shownFavorite();
  }
  yield put(actions.setFavoritePharmacySuccess());
  if (wanted) yield* repriceShownDrug();
}

export function* updateFavoritePharmacyLocationPrice(): Saga {
  const { api, favoritePharmacyLocation: favorite } = yield* pharmacyState();
  const price = pharmacyPricesOf(api.favoritePharmacyDrugPriceDetail.rawResponse)?.at(0);
  if (!favorite || price?.pharmacyNPI !== favorite.pharmacyId) return;
  const meta = {
    days30Price: formatPrice(price.yourTotalPay),
    days90Price: formatPrice(price.yourTotalPay90Days),
  };
  yield put(actions.updateFavoritePharmacyLocation({ ...favorite, meta }));
}

export function* handleGetFavoritePharmacyDrugDetails({
  payload: { ndc, quantity, includeExtendedSupply = false },
}: ActionOf<typeof actions.getFavoritePharmacyDrugDetails>): Saga {
  const { api, favoritePharmacyLocation: favorite } = yield* pharmacyState();
  const params = { ndc, qty: quantity, includeExtendedSupply };
  const failure = actions.getFavoritePharmacyDrugDetailsError(params);
  if (!favorite) {
    yield put(failure);
    return;
  }

  const { rawResponse: stored, params: storedParams } = api.favoritePharmacyDrugPriceDetail;
  const drug = stored?.pharmacyDrugPrices.at(0);
  if (
    stored &&
    storedParams?.includeExtendedSupply === includeExtendedSupply &&
    isSameOrder(storedParams, params, drug?.recommended30DayQty) &&
    drug?.pharmacies.at(0)?.pharmacyNPI === favorite.pharmacyId
  ) {
    yield put(actions.getFavoritePharmacyDrugDetailsSuccess({ response: stored, params }));
  } else {
    const meta = { days30Price: NOT_AVAILABLE, days90Price: NOT_AVAILABLE };
    yield put(actions.updateFavoritePharmacyLocation({ ...favorite, meta }));
    yield* load({
      url: yield* rxLink(RX_RESOURCE_NAME.FAVORITE_PHARMACY_DRUG_PRICE_DETAILS),
      params,
      read: readDrugPrices,
      success: ({ response }) => actions.getFavoritePharmacyDrugDetailsSuccess({ response, params }),
      failure,
    });
  }
  yield* updateFavoritePharmacyLocationPrice();
}
