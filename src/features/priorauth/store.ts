export { getPriorAuthReferrals, priorAuthReferralsSlice } from './slice';
