import { claimsSlice, initialState, setActiveFilters, setPendingFilters } from './slice';

const { reducer } = claimsSlice;
const chosen = { member: ['ana'] };
const filtered = { activeFilters: chosen, pendingFilters: chosen };

it('stores and clears active and pending filters independently', () => {
  const pending = reducer(initialState, setPendingFilters({ activeFilters: chosen }));
  expect(pending).toEqual({ ...initialState, pendingFilters: chosen });
  expect(reducer(pending, setActiveFilters({ activeFilters: chosen }))).toEqual(filtered);
  expect(reducer(filtered, setActiveFilters())).toEqual({ ...initialState, pendingFilters: chosen });
});
