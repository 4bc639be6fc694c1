export { claimsApi } from './api';
export { claimsSlice, setActiveFilters } from './slice';
