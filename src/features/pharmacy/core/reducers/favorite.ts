import type { PayloadAction } from '@reduxjs/toolkit';

import { initialState } from '../state';
import type { DrugPriceDetailResponse, FavoritePriceParams } from '../types/drugs';
import type { UIPharmacyLocation } from '../types/pharmacies';

import { update, type State } from './caseReducer';

const noPrice = initialState.api.favoritePharmacyDrugPriceDetail;

/** Setting and removing the favorite are optimistic; the saga undoes them with `setFavoritePharmacyError`. */
export const favoriteReducers = {
  fetchFavoritePharmacyLocation(state: State) {
    state.favoritePharmacyLocationLoading = true;
  },
  fetchFavoritePharmacyLocationSuccess(state: State, { payload }: PayloadAction<UIPharmacyLocation | null>) {
    update(state, { favoritePharmacyLocation: payload, favoritePharmacyLocationLoading: false });
  },
  fetchFavoritePharmacyLocationError(state: State) {
    state.favoritePharmacyLocationLoading = false;
  },

  setFavoritePharmacy(
    state: State,
    {
      payload,
    }: PayloadAction<{
      favoritePharmacyLocation: UIPharmacyLocation;
      previousLocation?: UIPharmacyLocation | null;
    }>,
  ) {
    // The distance was measured from the place of the last search. The next search may be around another place.
    state.favoritePharmacyLocation = { ...payload.favoritePharmacyLocation, distanceInMiles: undefined };
    state.isFavoritePharmacySaving = true;
    // The watcher cancels the request. The stored price stays, because the previous favorite returns if saving fails.
    state.api.favoritePharmacyDrugPriceDetail.isLoading = false;
  },
  removeFavoritePharmacy(state: State, _: PayloadAction<{ favoritePharmacyLocation: UIPharmacyLocation }>) {
    state.favoritePharmacyLocation = null;
    state.isFavoritePharmacySaving = true;
    state.searchScreen.drugSearch.isUsingCurrentLocation = false;
  },
  /** The server has the favorite that is on screen. */
  setFavoritePharmacySuccess(state: State) {
    state.isFavoritePharmacySaving = false;
  },
  setFavoritePharmacyError(
    state: State,
    { payload }: PayloadAction<{ error: boolean; favoritePharmacyLocation: UIPharmacyLocation | null }>,
  ) {
    state.favoritePharmacyError = payload.error;
    state.favoritePharmacyLocation = payload.favoritePharmacyLocation;
  },
  resetFavoritePharmacyError(state: State) {
    state.favoritePharmacyError = false;
  },
  updateFavoritePharmacyLocation(state: State, { payload }: PayloadAction<UIPharmacyLocation>) {
    state.favoritePharmacyLocation = payload;
  },

  getFavoritePharmacyDrugDetails(
    { api }: State,
    _: PayloadAction<{ ndc: string; quantity?: number; includeExtendedSupply?: boolean }>,
  ) {
    update(api.favoritePharmacyDrugPriceDetail, { isLoading: true, error: false });
  },
  getFavoritePharmacyDrugDetailsSuccess(
    { api }: State,
    { payload }: PayloadAction<{ response: DrugPriceDetailResponse; params: FavoritePriceParams }>,
  ) {
    api.favoritePharmacyDrugPriceDetail = {
      ...noPrice,
      rawResponse: payload.response,
      params: payload.params,
    };
  },
  getFavoritePharmacyDrugDetailsError({ api }: State, { payload }: PayloadAction<FavoritePriceParams>) {
    api.favoritePharmacyDrugPriceDetail = { ...noPrice, params: payload, error: true };
  },
};
