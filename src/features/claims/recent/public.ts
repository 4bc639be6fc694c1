/** Only what the dashboard and the prior authorizations use, which keeps the rest of claims out of their chunks. */
export { StatusTracker } from '../components/StatusTracker';
export { getMemberDisplayName } from '../patient';
export { StatusTrackerState } from '../types';
export { useClaims } from '../useClaims';
export { RecentClaimCards } from './RecentClaimCards';
