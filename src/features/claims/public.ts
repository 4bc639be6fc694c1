/** What the pharmacy records show of claims. */
export { CLAIM_CATEGORIES } from './claimCategory';
export { ClaimCard } from './components/ClaimCard';
export { ClaimCategoryIcon } from './components/ClaimCategoryIcon';
export { ClaimExpert } from './components/ClaimExpert';
export { CostCard } from './components/CostCard';
