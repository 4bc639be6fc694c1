export { myHealthHistoryApi } from './history/api';
export { getPriorAuthReferrals, priorAuthReferralsSlice } from './slice';
