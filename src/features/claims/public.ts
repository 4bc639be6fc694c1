import './texts';

/** What the pharmacy records and the prior authorizations show of claims. */
export { CLAIM_CATEGORIES } from './claimCategory';
export { ClaimCard } from './components/ClaimCard';
export { ClaimCategoryIcon } from './components/ClaimCategoryIcon';
export { ClaimExpert } from './components/ClaimExpert';
export { CostCard } from './components/CostCard';
export { StatusTracker } from './components/StatusTracker';
export { getMemberDisplayName } from './patient';
export { type Claim, StatusTrackerState } from './types';
