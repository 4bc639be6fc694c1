import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ResourceLink } from './resources';

/** App-level state, not tied to a member: it survives sign-out and plan switches. */
export interface BaseSliceState {
  isSandbox: boolean;
  resources: ResourceLink[];
  appLanguage: string;
  apiError: null;
  loading: boolean;
  /** The analytics visitor id. */
  ecid: string | null;
}

export const initialState: BaseSliceState = {
  isSandbox: false,
  resources: [],
  appLanguage: 'en',
  apiError: null,
  loading: false,
  ecid: null,
};

export const baseSlice = createSlice({
  name: 'baseSlice',
  initialState,
  reducers: {
    fetchBaseResourcesSuccess: (state, { payload }: PayloadAction<{ resources: ResourceLink[] }>) => {
      state.loading = false;
      state.resources = payload.resources;
    },
    saveAppLanguage: (state, { payload }: PayloadAction<{ lng: string }>) => {
      state.appLanguage = payload.lng;
    },
    switchApiEnvironment: (state) => {
      state.isSandbox = !state.isSandbox;
    },
    setExperienceCloudId: (state, { payload }: PayloadAction<{ ecid: string }>) => {
      state.ecid = payload.ecid;
    },
  },
});

export const { fetchBaseResourcesSuccess, saveAppLanguage, switchApiEnvironment, setExperienceCloudId } =
  baseSlice.actions;
