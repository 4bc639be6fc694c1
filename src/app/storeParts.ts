/**
 * The slices, API caches and root sagas of the areas. `store.ts` mounts each slice and cache at its `reducerPath`,
 * resets it at sign-out and plan switch, and runs each saga.
 */
export { claimsApi, claimsSlice } from '@features/claims/store';
export { findCareApi } from '@features/findcare/store';
export { locationSlice } from '@features/map/store';
export { messageCenterApi } from '@features/messages/store';
export { pharmacySlice } from '@features/pharmacy/store';
export { employeeAssistanceProgramApi } from '@features/plan/programs/store';
export { coverageApi, engagementOpportunitiesApi, spendingApi, spendingSlice } from '@features/plan/store';
export {
  myHealthHistoryApi,
  priorAuthReferralsSagas,
  priorAuthReferralsSlice,
} from '@features/priorauth/store';
export { homeApi, userSagas } from '@features/session/store';
