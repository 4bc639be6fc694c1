import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A prior authorisation or a referral, as the list shows it. */
export interface PriorAuthReferral {
  referenceNumber: string;
}

export interface PriorAuthReferralsState {
  priorAuthReferrals: PriorAuthReferral[] | null;
  priorAuthReferralsLoading: boolean;
  priorAuthReferralsError: boolean;
}

export const initialState: PriorAuthReferralsState = {
  priorAuthReferrals: null,
  priorAuthReferralsLoading: false,
  priorAuthReferralsError: false,
};

export const priorAuthReferralsSlice = createSlice({
  name: 'priorAuthReferralsSlice',
  reducerPath: 'priorAuthReferrals',
  initialState,
  reducers: {
    getPriorAuthReferrals: (state, _: PayloadAction<{ priorAuthReferralsUrl: string }>) => {
      state.priorAuthReferralsLoading = true;
      state.priorAuthReferralsError = false;
    },
    getPriorAuthReferralsSuccess: (state, { payload }: PayloadAction<PriorAuthReferral[]>) => {
      state.priorAuthReferrals = payload;
      state.priorAuthReferralsLoading = false;
    },
    getPriorAuthReferralsError: (state) => {
      state.priorAuthReferrals = null;
      state.priorAuthReferralsLoading = false;
      state.priorAuthReferralsError = true;
    },
  },
});

export const { getPriorAuthReferrals, getPriorAuthReferralsSuccess, getPriorAuthReferralsError } =
  priorAuthReferralsSlice.actions;
