/** Only what the dashboard and the prior authorizations use, which keeps the rest of claims out of their chunks. */
export { RecentClaimCards } from '../components/RecentClaimCards';
export { StatusTracker } from '../components/StatusTracker';
export { getMemberDisplayName } from '../patient';
export { StatusTrackerState } from '../types';
export { useClaims } from '../useClaims';
