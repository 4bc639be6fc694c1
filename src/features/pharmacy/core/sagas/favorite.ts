import { call, put, race, take } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { isRecord } from '@core/api/normalize';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { i18n } from '@resources/i18n';
import { showToast } from '@ui/components/showToast';

import { NOT_AVAILABLE } from '../constants';
import { readDrugPrices } from '../responses/drugs';
import { readPharmacy } from '../responses/pharmacies';
import * as actions from '../slice';
import { toUILocation } from '../transforms/locations';
import { formatPrice, pharmacyPricesOf } from '../transforms/prices';
import type { FavoritePriceParams } from '../types/drugs';
import type { FavoritePharmacyChange, UIPharmacyLocation } from '../types/pharmacies';

import { fail, load, pharmacyState, rxLink, send, type ActionOf, type Saga } from './effects';

const errorToastTime = 10_000;

function* requestFavorite(): Saga<UIPharmacyLocation | null> {
  const body = yield* send({ url: yield* rxLink(RX_RESOURCE_NAME.FAVORITE_PHARMACY_DETAILS) });
  if (body === '' || (isRecord(body) && Object.keys(body).length === 0)) return null;
  const pharmacy = readPharmacy(body);
  if (!pharmacy) throw new Error('The favorite pharmacy is incomplete.');
  return toUILocation(pharmacy);
}

export function* handleFetchFavoritePharmacyLocation(): Saga {
  try {
    // The response would undo a change that the member made after the request was sent.
    const { favorite } = (yield race({
      favorite: call(requestFavorite),
      change: take([actions.setFavoritePharmacy.type, actions.removeFavoritePharmacy.type]),
    })) as { favorite?: UIPharmacyLocation | null };
    yield put(
      favorite === undefined
        ? actions.fetchFavoritePharmacyLocationError()
        : actions.fetchFavoritePharmacyLocationSuccess(favorite),
    );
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
    text2: i18n.t('components.toast.error.saveFavoritePharmacyError'),
    autoHide: true,
    visibilityTime: errorToastTime,
    topOffset: 120,
  });
}

/** Saves the change, or goes back to `previous`. Returns whether it was saved. */
function* saveFavorite(data: FavoritePharmacyChange, previous: UIPharmacyLocation | null): Saga<boolean> {
  try {
    const url = yield* rxLink(RX_RESOURCE_NAME.FAVORITE_PHARMACY);
    const saved = (yield* send({ method: 'PUT', url, data })) as Partial<FavoritePharmacyChange> | null;
    if (data.favoritePharmacyNpi === null || saved?.favoritePharmacyNpi) return true;
  } catch (error) {
    yield call(trackErrorEvent, error);
  }
  yield* updateFavoritePharmacyError(previous, { displayToastError: true });
  return false;
}

/** The server prices the favorite that it has stored, so this has to follow the save. */
function* repriceShownDrug(): Saga {
  const { api, comparePriceSearchScreen: comparison, searchScreen } = yield* pharmacyState();
  const { supply30Day, requestedQuantity } = searchScreen.drugSearch.details;
  const ndc = comparison.drugCode ?? supply30Day?.drugCode;
  const quantity = comparison.drugCode ? api.drugPriceDetail.days30.params?.qty : requestedQuantity;
  if (ndc) yield put(actions.getFavoritePharmacyDrugDetails({ ndc, quantity, includeExtendedSupply: true }));
}

export function* handleAddFavoritePharmacy({
  payload: { favoritePharmacyLocation, previousLocation = null },
}: ActionOf<typeof actions.setFavoritePharmacy>): Saga {
  yield* saveFavorite({ favoritePharmacyNpi: favoritePharmacyLocation.pharmacyId }, previousLocation);
  yield* repriceShownDrug();
}

export function* handleRemoveFavoritePharmacy({
  payload,
}: ActionOf<typeof actions.removeFavoritePharmacy>): Saga {
  const removed = yield* saveFavorite({ favoritePharmacyNpi: null }, payload.favoritePharmacyLocation);
  if (removed) yield put(actions.fetchFavoritePharmacyLocation());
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

const isSameRequest = (a: FavoritePriceParams, b: FavoritePriceParams | null) =>
  a.ndc === b?.ndc && a.qty === b.qty && a.includeExtendedSupply === b.includeExtendedSupply;

export function* handleGetFavoritePharmacyDrugDetails({
  payload: { ndc, quantity, includeExtendedSupply = false },
}: ActionOf<typeof actions.getFavoritePharmacyDrugDetails>): Saga {
  const { api, favoritePharmacyLocation: favorite } = yield* pharmacyState();
  const failure = actions.getFavoritePharmacyDrugDetailsError();
  if (!favorite) {
    yield put(failure);
    return;
  }
  yield put(
    actions.updateFavoritePharmacyLocation({
      ...favorite,
      meta: { days30Price: NOT_AVAILABLE, days90Price: NOT_AVAILABLE },
    }),
  );

  const params = { ndc, qty: quantity, includeExtendedSupply };
  const { rawResponse: stored, params: storedParams } = api.favoritePharmacyDrugPriceDetail;
  const isForFavorite = pharmacyPricesOf(stored)?.at(0)?.pharmacyNPI === favorite.pharmacyId;
  if (stored && isForFavorite && isSameRequest(params, storedParams)) {
    yield put(actions.getFavoritePharmacyDrugDetailsSuccess({ response: stored, params }));
  } else {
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
