import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { logOutSuccess, resetSliceForPlanSelection } from '@core/store/userSlice';

import { initialActiveFiltersState } from './claimFilterTypes';
import type { ActiveFilters, FilterSet } from '@ui/filters/model';

export interface ClaimsSliceState {
  /** What the list of claims is narrowed by. */
  activeFilters: ActiveFilters;
  /** What the filter screens are editing. */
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
  initialState,
  reducers: {
    /** Without filters it removes those in force. */
    setActiveFilters: (state, { payload }: StoredFilters) => ({
      ...state,
      activeFilters: payload?.activeFilters ?? initialActiveFiltersState,
    }),
    setPendingFilters: (state, { payload }: StoredFilters) => ({
      ...state,
      pendingFilters: payload?.activeFilters ?? initialActiveFiltersState,
    }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(logOutSuccess, () => initialState)
      .addCase(resetSliceForPlanSelection, () => initialState),
});

export const { setActiveFilters, setPendingFilters } = claimsSlice.actions;
