import { logOutSuccess, resetSliceForPlanSelection } from '@core/store/userSlice';

import { claimsSlice, initialState, setActiveFilters, setPendingFilters } from './slice';

const { reducer } = claimsSlice;
const chosen = { member: ['ana'] };
const filtered = { activeFilters: chosen, pendingFilters: chosen };

it('stores and clears the filters in force and those being edited apart from each other', () => {
  const pending = reducer(initialState, setPendingFilters({ activeFilters: chosen }));
  expect(pending).toEqual({ ...initialState, pendingFilters: chosen });
  expect(reducer(pending, setActiveFilters({ activeFilters: chosen }))).toEqual(filtered);
  expect(reducer(filtered, setActiveFilters())).toEqual({ ...initialState, pendingFilters: chosen });
});

it.each([logOutSuccess(), resetSliceForPlanSelection()])('forgets all filters on $type', (action) => {
  expect(reducer(filtered, action)).toEqual(initialState);
});
