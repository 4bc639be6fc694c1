import type { PayloadAction } from '@reduxjs/toolkit';

import type { Coordinates } from '@core/utils/location';

import { initialState } from '../state';
import type {
  LocationSearchParams,
  PharmacyLocationsResponse,
  UIPharmacyLocation,
} from '../types/pharmacies';

import { update, type State } from './caseReducer';

type Search = State['searchScreen']['pharmacySearch'];

/** How a search stores its location. */
export const searchPlace = {
  phrase: (searchPhrase: string) => ({ searchPhrase, showCurrentLocation: false, isUsingMapLocation: false }),
  currentLocation: { searchPhrase: '', showCurrentLocation: true, isUsingMapLocation: false },
  map: { searchPhrase: '', showCurrentLocation: false, isUsingMapLocation: true },
};

/** The previous results stay until the new ones arrive. */
export function startSearch({ searchScreen }: State, fields?: Partial<Search>): void {
  update(searchScreen.pharmacySearch, {
    isSearchRunning: true,
    isSearchComplete: false,
    error: undefined,
    ...fields,
  });
}

export function endSearch({ searchScreen }: State, fields?: Partial<Search>): void {
  update(searchScreen.pharmacySearch, {
    isSearchRunning: false,
    isSearchComplete: true,
    isMapBusy: false,
    ...fields,
  });
}

interface SearchAround {
  coordinates?: Coordinates;
  pageNumber?: number;
}

export const pharmacySearchReducers = {
  runPharmacySearch(state: State, action: PayloadAction<{ searchTerm: string; pageNumber?: number }>) {
    startSearch(state, { ...searchPlace.phrase(action.payload.searchTerm), lastSearch: action });
  },
  runPharmacySearchWithCurrentLocation(state: State, action: PayloadAction<SearchAround | undefined>) {
    startSearch(state, { ...searchPlace.currentLocation, lastSearch: action });
  },
  runPharmacySearchWithMapLocation(state: State, action: PayloadAction<SearchAround>) {
    const { coordinates } = action.payload;
    const place = coordinates
      ? { ...searchPlace.map, mapLocation: coordinates }
      : { showCurrentLocation: false };
    startSearch(state, { ...place, lastSearch: action });
  },
  runPharmacySearchWithLocationId(
    state: State,
    action: PayloadAction<{ pharmacyId: string; pageNumber?: number }>,
  ) {
    startSearch(state, { ...searchPlace.phrase(action.payload.pharmacyId), lastSearch: action });
  },
  loadPharmacySearchNextPage({ searchScreen }: State, { type }: PayloadAction) {
    update(searchScreen.pharmacySearch, { isMapBusy: true, error: undefined, lastSearch: { type } });
  },
  updatePharmacySearchResults(
    state: State,
    { payload }: PayloadAction<{ locations: UIPharmacyLocation[]; totalResultCount: number }>,
  ) {
    endSearch(state, {
      results: payload.locations,
      totalResultCount: payload.totalResultCount,
      error: undefined,
    });
  },
  updateSearchError(state: State, { payload }: PayloadAction<{ error: string; screen: 'pharmacySearch' }>) {
    if (payload.error) endSearch(state, { error: payload.error });
  },
  clearPharmacySearch({ searchScreen }: State) {
    searchScreen.pharmacySearch = initialState.searchScreen.pharmacySearch;
  },

  fetchPharmacyLocations({ api }: State, { payload }: PayloadAction<{ searchParams: LocationSearchParams }>) {
    api.pharmacyLocations = {
      ...initialState.api.pharmacyLocations,
      isLoading: true,
      searchParams: payload.searchParams,
    };
  },
  fetchPharmacyLocationsSuccess(
    { api }: State,
    { payload: { response } }: PayloadAction<{ response?: PharmacyLocationsResponse }>,
  ) {
    if (response) update(api.pharmacyLocations, { rawResponse: response, lastUpdatedTimestamp: Date.now() });
  },
  fetchPharmacyLocationsError(
    { api }: State,
    { payload: { message, status } }: PayloadAction<{ message?: string; status: number }>,
  ) {
    if (!message || !status) return;
    update(api.pharmacyLocations, { responseError: { message, status }, lastUpdatedTimestamp: Date.now() });
  },
  fetchPharmacyLocationsComplete({ api }: State) {
    api.pharmacyLocations.isLoading = false;
  },

  pharmacyDetailScreenFocused(
    { pharmacyDetailScreen }: State,
    _: PayloadAction<{ pharmacyId?: string; location?: UIPharmacyLocation } | undefined>,
  ) {
    update(pharmacyDetailScreen, { isReady: false, error: undefined });
  },
  updatePharmacyDetailScreen(
    state: State,
    { payload }: PayloadAction<{ error?: string; isReady: boolean; location: UIPharmacyLocation | null }>,
  ) {
    state.pharmacyDetailScreen = { error: undefined, ...payload };
  },
};
