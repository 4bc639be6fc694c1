import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ResourceLink } from '@core/store/resourceLink';

export interface PharmacySliceState {
  resources: ResourceLink[];
  resourcesLoading: boolean;
  resourcesError: boolean;
  /** The member's benefits are run by the pharmacy benefit manager. */
  hasPrime: boolean;
}

export const initialState: PharmacySliceState = {
  resources: [],
  resourcesLoading: false,
  resourcesError: false,
  hasPrime: false,
};

export const pharmacySlice = createSlice({
  name: 'pharmacySlice',
  reducerPath: 'pharmacy',
  initialState,
  reducers: {
    getPharmacyRxHome: (state) => {
      state.resources = [];
      state.resourcesLoading = true;
      state.resourcesError = false;
    },
    getPharmacyRxHomeSuccess: (
      state,
      { payload }: PayloadAction<{ resources: ResourceLink[]; hasPrime: boolean }>,
    ) => {
      state.resources = payload.resources;
      state.resourcesLoading = false;
      state.hasPrime ||= payload.hasPrime;
    },
    getPharmacyRxHomeError: (state, _: PayloadAction<{ error: string }>) => {
      state.resourcesLoading = false;
      state.resourcesError = true;
    },
  },
});

export const { getPharmacyRxHome, getPharmacyRxHomeSuccess, getPharmacyRxHomeError } = pharmacySlice.actions;
