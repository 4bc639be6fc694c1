import { createSelector } from '@core/store/createSelector';

import { CLINICAL_REVIEW_STATUS_CODE, approvedClinicalReviewIsClosed } from '../transforms/clinicalReviews';

import { fieldsOf, pharmacyField } from './fields';

const { APPROVED, CLOSED } = CLINICAL_REVIEW_STATUS_CODE;

export const clinicalReviewsListSelector = pharmacyField('clinicalReviewsList');
export const clinicalReviewsByMemberSelector = pharmacyField('clinicalReviewsByMember');
export const clinicalReviewsLoadingSelector = pharmacyField('clinicalReviewsLoading');
export const clinicalReviewsErrorSelector = pharmacyField('clinicalReviewsError');

/** The reviews that are neither closed nor an approval that has run out. */
export const recentClinicalReviewsSelector = createSelector([clinicalReviewsListSelector], (reviews) =>
  reviews.filter(({ statusCode, drug }) =>
    statusCode === APPROVED
      ? !approvedClinicalReviewIsClosed(drug?.[0]?.paEffectuationThruDate)
      : statusCode !== CLOSED,
  ),
);

const documentField = fieldsOf(({ clinicalReviewDocument }) => clinicalReviewDocument);

export const clinicalReviewDocumentSelector = documentField('documentData');
export const clinicalReviewDocumentUrlSelector = documentField('documentUrl');
export const clinicalReviewDocumentLoadingSelector = documentField('loading');
export const clinicalReviewDocumentErrorSelector = documentField('error');
