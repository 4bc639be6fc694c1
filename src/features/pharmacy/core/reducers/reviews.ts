import type { PayloadAction } from '@reduxjs/toolkit';

import { update, type State } from './caseReducer';

export const reviewReducers = {
  getClinicalReviews(state: State) {
    state.clinicalReviewsLoading = true;
  },
  getClinicalReviewsSuccess(
    state: State,
    { payload }: PayloadAction<Pick<State, 'clinicalReviewsByMember' | 'clinicalReviewsList'>>,
  ) {
    update(state, { ...payload, clinicalReviewsLoading: false, clinicalReviewsError: false });
  },
  getClinicalReviewsError(state: State) {
    update(state, { clinicalReviewsLoading: false, clinicalReviewsError: true });
  },

  /** The caller URL-encodes the id. */
  fetchClinicalReviewDocumentSearch(state: State, _: PayloadAction<{ documentId: string }>) {
    update(state.clinicalReviewDocument, { documentData: null, loading: true, error: false });
  },
  fetchClinicalReviewDocumentSearchSuccess(
    state: State,
    { payload }: PayloadAction<{ data: string; url: string }>,
  ) {
    state.clinicalReviewDocument = {
      documentData: payload.data,
      documentUrl: payload.url,
      loading: false,
      error: false,
    };
  },
  fetchClinicalReviewDocumentSearchError(state: State) {
    update(state.clinicalReviewDocument, { documentData: null, loading: false, error: true });
  },
};
