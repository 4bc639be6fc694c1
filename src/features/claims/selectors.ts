import type { ActiveFilters } from '@ui/filters/model';

import type { ClaimsSliceState } from './slice';

interface State {
  claims: ClaimsSliceState;
}

export const claimsStateSelector = (state: State): ClaimsSliceState => state.claims;
export const activeFiltersSelector = (state: State): ActiveFilters => state.claims.activeFilters;
export const pendingFiltersSelector = (state: State): ActiveFilters => state.claims.pendingFilters;
