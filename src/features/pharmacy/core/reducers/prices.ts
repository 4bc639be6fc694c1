import type { PayloadAction } from '@reduxjs/toolkit';

import type { Coordinates } from '@core/utils/location';

import type { DrugSupply } from '../constants';
import { initialState } from '../state';
import type { DrugPriceDetailResponse, PriceRequestParams, UIComparePriceDrugSummary } from '../types/drugs';

import { update, type State } from './caseReducer';
import { endSearch, searchPlace, startSearch } from './pharmacySearch';

export interface PriceSearch {
  /** Defaults to the drug of the last comparison. */
  drugCode?: string;
  /** Takes the first page from the drug details, if they have loaded. */
  reuseDrugSearch?: boolean;
  qty?: number;
}

type PriceSearchAround = PriceSearch & { coordinates: Coordinates };
type LoadedPrices = PayloadAction<{ params: PriceRequestParams; response: DrugPriceDetailResponse | null }>;

const startComparison: typeof startSearch = (state, fields) => {
  state.comparePriceSearchScreen.hasError = false;
  startSearch(state, fields);
};

const storePrices =
  (supply: DrugSupply) =>
  ({ api }: State, { payload }: LoadedPrices) => {
    api.drugPriceDetail[supply] = { isLoading: false, params: payload.params, rawResponse: payload.response };
  };

function stopLoadingPrices({ api }: State) {
  api.drugPriceDetail.days30.isLoading = false;
  api.drugPriceDetail.days90.isLoading = false;
}

export const priceReducers = {
  runDrugPriceSearchWithSearchTerm(
    state: State,
    { payload }: PayloadAction<PriceSearch & { searchTerm: string }>,
  ) {
    startComparison(state, searchPlace.phrase(payload.searchTerm));
  },
  runDrugPriceSearchWithCurrentLocation(state: State, _: PayloadAction<PriceSearchAround>) {
    startComparison(state, searchPlace.currentLocation);
  },
  runDrugPriceSearchWithMapLocation(
    state: State,
    _: PayloadAction<PriceSearchAround & { isFavoritePharmacySearch?: boolean }>,
  ) {
    startComparison(state, searchPlace.map);
  },
  runDrugPriceSearchWithNewQuantity(state: State, _: PayloadAction<{ quantity: number }>) {
    startComparison(state);
  },
  loadDrugPriceSearchNextPage(state: State) {
    state.comparePriceSearchScreen.hasError = false;
    state.searchScreen.pharmacySearch.isMapBusy = true;
  },
  runDrugPriceSearchError(state: State) {
    stopLoadingPrices(state);
    state.comparePriceSearchScreen.hasError = true;
    endSearch(state);
  },

  fetchDrugPriceDetails(
    { api }: State,
    { payload }: PayloadAction<{ params: PriceRequestParams; supplyType: DrugSupply }>,
  ) {
    api.drugPriceDetail[payload.supplyType].isLoading = true;
  },
  fetchDrugPriceDetails30DaySuccess: storePrices('days30'),
  fetchDrugPriceDetails90DaySuccess: storePrices('days90'),
  fetchDrugPriceDetailsCancelled: stopLoadingPrices,

  updateComparePriceDrugSummary(
    state: State,
    { payload }: PayloadAction<{ summary: UIComparePriceDrugSummary | null }>,
  ) {
    state.comparePriceSearchScreen.drugSummary = payload.summary;
  },
  updateComparePriceHomeDelivery(
    state: State,
    { payload }: PayloadAction<{ mailOrderEstimatedPrice: string }>,
  ) {
    state.comparePriceSearchScreen.homeDelivery.mailOrder.estimatedPrice = payload.mailOrderEstimatedPrice;
  },
  updateComparePriceSearchScreen(
    state: State,
    { payload }: PayloadAction<Partial<State['comparePriceSearchScreen']>>,
  ) {
    update(state.comparePriceSearchScreen, payload);
  },
  resetComparePriceSearchScreen(state: State) {
    state.comparePriceSearchScreen = initialState.comparePriceSearchScreen;
  },
};
