import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ActiveFilters, FilterSet } from '@ui/filters/model';

import type { PriorAuthFilterType } from './constants';
import type { PriorAuthReferral, PriorAuthReferralDetail } from './types';

interface Filters {
  /** The filters applied to the list. */
  activeFilters: ActiveFilters;
  /** The draft that the filter screens edit. */
  pendingFilters: ActiveFilters;
}

export interface PriorAuthReferralsState extends Record<PriorAuthFilterType, Filters> {
  /** All three record types, in the server's order. */
  priorAuthReferrals: PriorAuthReferral[] | null;
  priorAuthReferralsLoading: boolean;
  priorAuthReferralsError: boolean;
  /** The URL that the detail and its two flags belong to. */
  priorAuthReferralDetailsUrl: string | null;
  priorAuthReferralDetails: PriorAuthReferralDetail | null;
  priorAuthReferralDetailsLoading: boolean;
  priorAuthReferralDetailsError: boolean;
}

const unfiltered = { dateRange: [], member: [], provider: [] };

export const initialState: PriorAuthReferralsState = {
  priorAuthReferrals: null,
  priorAuthReferralsLoading: false,
  priorAuthReferralsError: false,
  priorAuthReferralDetailsUrl: null,
  priorAuthReferralDetails: null,
  priorAuthReferralDetailsLoading: false,
  priorAuthReferralDetailsError: false,
  priorAuthFilters: { activeFilters: { ...unfiltered, status: [] }, pendingFilters: {} },
  referralFilters: { activeFilters: unfiltered, pendingFilters: {} },
  recommendedClinicalReviewFilters: { activeFilters: unfiltered, pendingFilters: {} },
};

/** A payload without filters clears them. */
const storeFilters =
  (which: keyof Filters) =>
  (
    state: PriorAuthReferralsState,
    { payload }: PayloadAction<Partial<FilterSet> & { filterType: PriorAuthFilterType }>,
  ) => {
    const { activeFilters, filterType } = payload;
    state[filterType][which] = activeFilters ?? initialState[filterType].activeFilters;
  };

export const priorAuthReferralsSlice = createSlice({
  name: 'priorAuthReferralsSlice',
  reducerPath: 'priorAuthReferrals',
  initialState,
  reducers: {
    getPriorAuthReferrals: (state, _: PayloadAction<{ priorAuthReferralsUrl: string }>) => {
      // The list may come back with another status, so the next detail screen requests its detail again.
      state.priorAuthReferralDetailsUrl = null;
      state.priorAuthReferralsLoading = true;
      state.priorAuthReferralsError = false;
    },
    getPriorAuthReferralsSuccess: (
      state,
      { payload }: PayloadAction<{ preAuthReferrals: PriorAuthReferral[] }>,
    ) => {
      state.priorAuthReferrals = payload.preAuthReferrals;
      state.priorAuthReferralsLoading = false;
      state.priorAuthReferralsError = false;
    },
    getPriorAuthReferralsError: (state) => {
      state.priorAuthReferrals = null;
      state.priorAuthReferralsLoading = false;
      state.priorAuthReferralsError = true;
    },

    getPriorAuthReferralDetails: (state, { payload }: PayloadAction<{ url: string }>) => {
      if (payload.url !== state.priorAuthReferralDetailsUrl) state.priorAuthReferralDetails = null;
      state.priorAuthReferralDetailsUrl = payload.url;
      state.priorAuthReferralDetailsLoading = true;
      state.priorAuthReferralDetailsError = false;
    },
    getPriorAuthReferralDetailsSuccess: (
      state,
      { payload }: PayloadAction<{ details: PriorAuthReferralDetail }>,
    ) => {
      state.priorAuthReferralDetails = payload.details;
      state.priorAuthReferralDetailsLoading = false;
      state.priorAuthReferralDetailsError = false;
    },
    getPriorAuthReferralDetailsError: (state) => {
      state.priorAuthReferralDetails = null;
      state.priorAuthReferralDetailsLoading = false;
      state.priorAuthReferralDetailsError = true;
    },

    setActiveFilters: storeFilters('activeFilters'),
    setPendingFilters: storeFilters('pendingFilters'),
  },
});

export const {
  getPriorAuthReferrals,
  getPriorAuthReferralsSuccess,
  getPriorAuthReferralsError,
  getPriorAuthReferralDetails,
  getPriorAuthReferralDetailsSuccess,
  getPriorAuthReferralDetailsError,
  setActiveFilters,
  setPendingFilters,
} = priorAuthReferralsSlice.actions;
