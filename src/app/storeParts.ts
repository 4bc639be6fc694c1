/**
 * The slices and API caches of the areas. `store.ts` mounts each at its `reducerPath` and resets it at sign-out and
 * plan switch.
 */
export { claimsApi, claimsSlice } from '@features/claims/store';
export { findCareApi } from '@features/findcare/store';
export { myHealthHistoryApi } from '@features/healthhistory/store';
export { locationSlice } from '@features/map/store';
export { messageCenterApi } from '@features/messages/store';
export { pharmacySlice } from '@features/pharmacy/store';
export { employeeAssistanceProgramApi } from '@features/plan/programs/store';
export { coverageApi, engagementOpportunitiesApi, spendingApi, spendingSlice } from '@features/plan/store';
export { priorAuthReferralsSlice } from '@features/priorauth/store';
export { homeApi } from '@features/session/store';
