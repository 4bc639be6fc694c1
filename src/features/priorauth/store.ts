export { myHealthHistoryApi } from './history/api';
export { priorAuthReferralsSagas } from './sagas';
export { getPriorAuthReferrals, priorAuthReferralsSlice } from './slice';
