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

type PriceSearchAround = PriceSearch & { coordinates: Coordinates; isFavoritePharmacySearch?: boolean };
type LoadedPrices = PayloadAction<{ params: PriceRequestParams; response: DrugPriceDetailResponse | null }>;

/** Keeps the drug, quantity and place from the start, so that the member can change any of them after a failed search. */
function startComparison(
  state: State,
  action: PayloadAction<Partial<PriceSearchAround> & { searchTerm?: string }>,
  place: Parameters<typeof startSearch>[1],
) {
  const comparison = state.comparePriceSearchScreen;
  const { searchTerm, coordinates, qty: quantity, isFavoritePharmacySearch = false } = action.payload;
  update(comparison, {
    hasError: false,
    lastSearch: action,
    drugCode: action.payload.drugCode ?? comparison.drugCode,
    place: { searchTerm, coordinates },
    quantity,
    isFavoritePharmacySearch,
  });
  startSearch(state, place);
}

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
    action: PayloadAction<PriceSearch & { searchTerm: string }>,
  ) {
    startComparison(state, action, searchPlace.phrase(action.payload.searchTerm));
  },
  runDrugPriceSearchWithCurrentLocation(state: State, action: PayloadAction<PriceSearchAround>) {
    startComparison(state, action, searchPlace.currentLocation);
  },
  runDrugPriceSearchWithMapLocation(state: State, action: PayloadAction<PriceSearchAround>) {
    startComparison(state, action, searchPlace.map);
  },
  runDrugPriceSearchWithNewQuantity(state: State, action: PayloadAction<{ quantity: number }>) {
    const { quantity } = action.payload;
    update(state.comparePriceSearchScreen, { hasError: false, lastSearch: action, quantity });
    startSearch(state);
  },
  loadDrugPriceSearchNextPage(state: State, action: PayloadAction) {
    update(state.comparePriceSearchScreen, { hasError: false, lastSearch: { type: action.type } });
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
