import type { PayloadAction } from '@reduxjs/toolkit';

import type { Coordinates } from '@core/utils/location';

import type { PharmacySearchMode } from '../constants';
import { initialState } from '../state';
import type {
  DrugDetails,
  DrugPriceDetailResponse,
  DrugSearchResponse,
  DrugSearchResult,
} from '../types/drugs';

import { update, type State } from './caseReducer';

const initial = initialState.searchScreen;
const maxRecentSearches = 5;

interface LoadedDetails {
  details: DrugDetails;
  response: DrugPriceDetailResponse;
}

const searchOf = (state: State) => state.searchScreen.drugSearch;
const detailsOf = (state: State) => searchOf(state).details;

export const drugSearchReducers = {
  searchScreenFocus(
    state: State,
    { payload }: PayloadAction<{ searchMode?: PharmacySearchMode; reset?: boolean } | undefined>,
  ) {
    if (payload?.reset) {
      const { recentSearches, isUsingCurrentLocation } = searchOf(state);
      state.searchScreen = {
        ...initial,
        drugSearch: { ...initial.drugSearch, recentSearches, isUsingCurrentLocation },
      };
    }
    if (payload?.searchMode) state.searchScreen.searchMode = payload.searchMode;
  },
  searchScreenChangeMode(state: State, { payload }: PayloadAction<{ searchMode: PharmacySearchMode }>) {
    state.searchScreen.searchMode = payload.searchMode;
  },

  /** The previous matches stay until the new ones arrive. An empty list doesn't: another term may have matches. */
  getDrugSearchResults(state: State, { payload: { searchTerm } }: PayloadAction<{ searchTerm: string }>) {
    const search = searchOf(state);
    const results = search.results?.length || search.searchPhrase === searchTerm ? search.results : null;
    update(search, { results, searchPhrase: searchTerm, error: false });
  },
  updateDrugSearchResults(state: State, { payload }: PayloadAction<DrugSearchResponse>) {
    update(searchOf(state), { results: payload.results, error: false });
  },
  /** The server reports a search without matches as a 404. */
  getDrugSearchResultsError(
    state: State,
    { payload }: PayloadAction<{ errorMessage: string | null; status?: number }>,
  ) {
    const search = searchOf(state);
    const { recentSearches, searchPhrase } = search;
    if (payload.status === 404) update(search, { results: [], error: false });
    else update(search, { ...initial.drugSearch, recentSearches, searchPhrase, error: true });
  },
  resetDrugSearch(state: State) {
    update(searchOf(state), { results: null, searchPhrase: '', error: false });
  },

  updateRecentSearches(state: State, { payload }: PayloadAction<DrugSearchResult>) {
    const search = searchOf(state);
    if (search.recentSearches.some(({ name }) => name === payload.name)) return;
    search.recentSearches = [payload, ...search.recentSearches].slice(0, maxRecentSearches);
  },
  removeRecentSearchItem(state: State, { payload }: PayloadAction<string>) {
    const search = searchOf(state);
    search.recentSearches = search.recentSearches.filter(({ name }) => name !== payload);
  },
  clearAllRecentSearches(state: State) {
    searchOf(state).recentSearches = [];
  },

  /** A pick starts a new list of viewed drugs. */
  updateDrugSearchSelection(state: State, { payload }: PayloadAction<DrugSearchResult>) {
    update(searchOf(state), { selection: payload, previouslyViewedNdcs: [] });
  },
  updateDrugSearchLocation(state: State, { payload }: PayloadAction<Coordinates | string>) {
    update(searchOf(state), { location: payload, isUsingCurrentLocation: typeof payload !== 'string' });
  },
  updatePreviouslyViewedNdcs(
    state: State,
    { payload }: PayloadAction<{ ndc: string; addOrRemove: 'add' | 'remove' }>,
  ) {
    const viewed = searchOf(state).previouslyViewedNdcs;
    const last = viewed.lastIndexOf(payload.ndc);
    if (payload.addOrRemove === 'add') viewed.push(payload.ndc);
    else if (last >= 0) viewed.splice(last, 1);
  },

  getDrugDetails(state: State, _: PayloadAction<{ ndc?: string; quantity?: number }>) {
    update(detailsOf(state), {
      supply30DayLoading: true,
      supply30DayError: false,
      supply90DayLoading: true,
      supply90DayError: false,
    });
  },
  getDrugDetails30DaySuccess(
    state: State,
    { payload }: PayloadAction<LoadedDetails & { quantity?: number }>,
  ) {
    update(detailsOf(state), {
      supply30Day: payload.details,
      supply30DayResponse: payload.response,
      supply30DayLoading: false,
      supply30DayError: false,
      requestedQuantity: payload.quantity,
    });
  },
  getDrugDetails90DaySuccess(state: State, { payload }: PayloadAction<LoadedDetails>) {
    update(detailsOf(state), {
      supply90Day: payload.details,
      supply90DayResponse: payload.response,
      supply90DayLoading: false,
      supply90DayError: false,
    });
  },
  getDrugDetails30DayError(state: State) {
    update(detailsOf(state), { supply30DayLoading: false, supply30DayError: true });
  },
  getDrugDetails90DayError(state: State) {
    update(detailsOf(state), { supply90DayLoading: false, supply90DayError: true });
  },
};
