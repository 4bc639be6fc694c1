import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { logOutSuccess } from './userSlice';

export interface AppSliceState {
  bottomTabBar: { isVisible: boolean };
  /** Set when the inactivity timer fires; the member is then signed out. */
  fromInactivity: boolean;
}

export const initialState: AppSliceState = {
  bottomTabBar: { isVisible: true },
  fromInactivity: false,
};

export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    updateBottomTabVisible: (state, { payload }: PayloadAction<{ isVisible: boolean }>) => {
      state.bottomTabBar.isVisible = payload.isVisible;
    },
    updateUserIsIdle: (state) => {
      state.fromInactivity = true;
    },
  },
  extraReducers: (builder) => builder.addCase(logOutSuccess, () => initialState),
});

export const { updateBottomTabVisible, updateUserIsIdle } = appSlice.actions;
