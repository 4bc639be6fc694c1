import { call, put } from 'redux-saga/effects';

import { getAttachmentUrlEndpoint } from '@core/api/documents';
import { formattedAppAuthUrl } from '@core/api/headers';
import { recordsOf } from '@core/api/normalize';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';

import * as actions from '../slice';
import { processClinicalReviews } from '../transforms/clinicalReviews';
import type { ClinicalReviewMemberReply } from '../types/reviews';

import { fail, load, pharmacyState, rxLink, type ActionOf, type Saga } from './effects';

function readReviews(body: unknown) {
  const entries = body as ClinicalReviewMemberReply[];
  return {
    clinicalReviewsList: processClinicalReviews(entries),
    clinicalReviewsByMember: recordsOf(entries).map(({ mid, response }) => ({ mid, ...response?.member })),
  };
}

export function* handleGetClinicalReviews(): Saga {
  yield* load({
    url: yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_PRIOR_AUTHORIZATION),
    read: readReviews,
    success: ({ response }) => actions.getClinicalReviewsSuccess(response),
    failure: actions.getClinicalReviewsError(),
    // Without the pharmacy home, a missing link doesn't mean that there are no reviews.
    nothing: (yield* pharmacyState()).resourcesError
      ? undefined
      : actions.getClinicalReviewsSuccess(readReviews([])),
  });
}

export function* handleFetchDocument({
  payload: { documentId },
}: ActionOf<typeof actions.fetchClinicalReviewDocumentSearch>): Saga {
  const link = yield* rxLink(RX_RESOURCE_NAME.MEDICATION_CABINET_DOCUMENT_SEARCH);
  if (!link || !documentId) {
    yield put(actions.fetchClinicalReviewDocumentSearchError());
    return;
  }
  try {
    const url = `${link}${link.includes('?') ? '&' : '?'}documentID=${documentId}`;
    const data = (yield call(
      getAttachmentUrlEndpoint,
      url,
      'clinical-review',
      String(Math.random()),
    )) as string;
    yield put(actions.fetchClinicalReviewDocumentSearchSuccess({ data, url: formattedAppAuthUrl(url) }));
  } catch (error) {
    yield* fail(actions.fetchClinicalReviewDocumentSearchError(), error);
  }
}
