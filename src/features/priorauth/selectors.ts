import { createSelector } from '@core/store/createSelector';

import {
  getAllPriorAuthorizations,
  getAllRecommendedClinicalReviews,
  getAllReferrals,
  getAllValidPriorAuthReferrals,
} from './recordTypes';
import type { PriorAuthReferralsState } from './slice';

interface State {
  priorAuthReferrals: PriorAuthReferralsState;
}

export const priorAuthReferralsStateSelector = (state: State) => state.priorAuthReferrals;

const field =
  <Key extends keyof PriorAuthReferralsState>(key: Key) =>
  (state: State) =>
    priorAuthReferralsStateSelector(state)[key];

export const priorAuthReferralsLoadingSelector = field('priorAuthReferralsLoading');
export const priorAuthReferralsErrorSelector = field('priorAuthReferralsError');

// Memoized on the list alone, so loading a detail or editing a filter doesn't re-render it.
const list = field('priorAuthReferrals');
export const hasListSelector = (state: State) => list(state) !== null;
export const priorAuthReferralsSelector = createSelector(list, getAllValidPriorAuthReferrals);
export const priorAuthorizationSelector = createSelector(list, getAllPriorAuthorizations);
export const referralsSelector = createSelector(list, getAllReferrals);
export const recommendedClinicalReviewsSelector = createSelector(list, getAllRecommendedClinicalReviews);

export const priorAuthReferralDetailsUrlSelector = field('priorAuthReferralDetailsUrl');
export const priorAuthReferralDetailsSelector = field('priorAuthReferralDetails');
export const priorAuthReferralDetailsLoadingSelector = field('priorAuthReferralDetailsLoading');
export const priorAuthReferralDetailsErrorSelector = field('priorAuthReferralDetailsError');
