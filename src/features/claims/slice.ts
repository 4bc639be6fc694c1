import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ActiveFilters, FilterSet } from '@ui/filters/model';

import { initialActiveFiltersState } from './claimFilterTypes';

export interface ClaimsSliceState {
  /** The filters applied to the claim list. */
  activeFilters: ActiveFilters;
  /** The draft that the filter screens edit. */
  pendingFilters: ActiveFilters;
}

export const initialState: ClaimsSliceState = {
  activeFilters: initialActiveFiltersState,
  pendingFilters: initialActiveFiltersState,
};

type StoredFilters = PayloadAction<FilterSet | undefined>;

/** The filters only: the claims themselves live in the API cache. */
export const claimsSlice = createSlice({
  name: 'claimsSlice',
  reducerPath: 'claims',
  initialState,
  reducers: {
    /** Clears the active filters when called without any. */
    setActiveFilters: (state, { payload }: StoredFilters) => ({
      ...state,
      activeFilters: payload?.activeFilters ?? initialActiveFiltersState,
    }),
    setPendingFilters: (state, { payload }: StoredFilters) => ({
      ...state,
      pendingFilters: payload?.activeFilters ?? initialActiveFiltersState,
    }),
  },
});

export const { setActiveFilters, setPendingFilters } = claimsSlice.actions;
