import './texts';

/** What the home dashboard, the pharmacy records and the prior authorizations show of claims. */
export { CLAIM_CATEGORIES } from './claimCategory';
export { getMostRecentClaims } from './claimList';
export { ClaimCard } from './components/ClaimCard';
export { ClaimCardSkeleton } from './components/ClaimCardSkeleton';
export { ClaimCategoryIcon } from './components/ClaimCategoryIcon';
export { ClaimExpert } from './components/ClaimExpert';
export { CostCard } from './components/CostCard';
export { StatusTracker } from './components/StatusTracker';
export { claimsCarouselHeight } from './components/carouselHeight';
export { useClaimCard } from './components/useClaimCard';
export { getMemberDisplayName } from './patient';
export { type Claim, StatusTrackerState } from './types';
export { useClaims } from './useClaims';
