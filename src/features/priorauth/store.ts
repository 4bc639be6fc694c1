export { priorAuthReferralsSagas } from './sagas';
export { getPriorAuthReferrals, priorAuthReferralsSlice } from './slice';
