import type { PayloadAction } from '@reduxjs/toolkit';

import type { ProductId, RxssMemberSavings, RxssSavingsSummary } from '../types/savings';

import { update, type ResponseAction, type State } from './caseReducer';

const unchanged = (state: State) => state;

export const savingsReducers = {
  fetchMedicineCabinetOpportunities({ rxss }: State) {
    update(rxss.rxssOpportunities, { loading: true, error: false });
  },
  fetchMedicineCabinetOpportunitiesSuccess(
    { rxss }: State,
    { payload }: ResponseAction<RxssMemberSavings[]>,
  ) {
    update(rxss.rxssOpportunities, { opportunities: payload.response, loading: false });
  },
  fetchMedicineCabinetOpportunitiesError({ rxss }: State) {
    rxss.rxssOpportunities = { opportunities: [], loading: false, error: true };
  },

  fetchMedicineCabinetSavings: unchanged,
  fetchMedicineCabinetSavingsSuccess({ rxss }: State, { payload }: ResponseAction<RxssSavingsSummary[]>) {
    rxss.rxssSavings.savings = payload.response;
  },
  fetchMedicineCabinetSavingsError: unchanged,

  fetchMedicineCabinetId: (state: State, _: PayloadAction<{ ndcs: string[] }>) => state,
  fetchMedicineCabinetIdSuccess({ api }: State, { payload }: ResponseAction<ProductId[]>) {
    api.medicineCabinet.medicineCabinetId = payload.response;
  },
  fetchMedicineCabinetIdError: unchanged,

  /** `ncpdp` lists up to five pharmacies, separated by commas. */
  fetchMedicineCabinetRecommendations(
    { rxss }: State,
    { payload: { ndc } }: PayloadAction<{ ndc: string; quantity?: number; ncpdp: string }>,
  ) {
    const previous = rxss.rxssRecommendations;
    const recommendations = previous.ndc === ndc ? previous.recommendations : [];
    rxss.rxssRecommendations = { ndc, recommendations, loading: true, error: false };
  },
  fetchMedicineCabinetRecommendationsSuccess(
    { rxss }: State,
    { payload }: ResponseAction<RxssMemberSavings[]>,
  ) {
    update(rxss.rxssRecommendations, { recommendations: payload.response, loading: false, error: false });
  },
  fetchMedicineCabinetRecommendationsError({ rxss }: State) {
    update(rxss.rxssRecommendations, { loading: false, error: true });
  },
};
