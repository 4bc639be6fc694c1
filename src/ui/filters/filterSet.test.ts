import {
  filterIsChecked,
  getHasFilterDiff,
  hasActiveFilters,
  mergeFilters,
  onCheckboxChange,
  onClearFilter,
  onClearFiltersByType,
} from './filterSet';
import type { ActiveFilters } from './model';

it.each([
  [undefined, 'paid', ['paid']],
  [['paid'], 'rejected', ['paid', 'rejected']],
  [['paid', 'rejected', 'paid'], 'paid', ['rejected', 'paid']],
  [['paid'], '', ['paid']],
])('given %j, toggles %p', (list, value, expected) => {
  expect(onCheckboxChange(list, value)).toEqual(expected);
});

it('matches a value case-insensitively against a lower-case list', () => {
  expect([filterIsChecked(['paid'], 'PAID'), filterIsChecked(['Paid'], 'Paid'), filterIsChecked()]).toEqual([
    true,
    false,
    false,
  ]);
});

const chosen: ActiveFilters = {
  dateRange: ['2025-01-01', '2025-02-01'],
  member: ['ana', 'leo', 'ana'],
  status: ['paid'],
};

it.each([
  ['dateRange', 'whatever', { dateRange: [] }],
  ['member', 'ana', { member: ['leo', 'ana'] }],
  ['member', 'mia', {}],
  ['provider', 'harbor', {}],
  ['status', 'paid', {}],
])('for filter type %s, clears %s', (type, value, changes) => {
  expect(onClearFilter({ activeFilters: chosen }, type, value).activeFilters).toEqual({
    ...chosen,
    ...changes,
  });
});

it('clears a whole type', () => {
  const { activeFilters } = onClearFiltersByType({ activeFilters: chosen }, 'member');
  expect(activeFilters).toEqual({ ...chosen, member: [] });
});

it.each([
  [undefined, false],
  [{ activeFilters: {} }, false],
  [{ activeFilters: { member: [], status: [] } }, false],
  [{ activeFilters: { member: [], status: ['paid'] } }, true],
])('reports whether %j has active filters', (filters, expected) => {
  expect(hasActiveFilters(filters)).toBe(expected);
});

it.each<[ActiveFilters, ActiveFilters, boolean]>([
  [{ member: ['a', 'b'] }, { member: ['b', 'a', 'a', ''] }, false],
  [{ member: ['a'] }, { member: [] }, true],
  [{ member: [] }, { member: ['a'] }, true],
  [{}, { member: [] }, false],
  [{ member: ['a'] }, {}, false],
])('compares %j with %j', (reference, candidate, differs) => {
  expect(getHasFilterDiff(reference, candidate)).toBe(differs);
});

it.each<[ActiveFilters[], ActiveFilters]>([
  [[{ status: ['x'] }, { status: [] }], { status: ['x'] }],
  [[{ status: ['x'], member: ['a'] }, { status: ['y', 'y'] }], { status: ['y'], member: ['a'] }],
  [[{ status: [] }], {}],
])('merges %j', (sets, expected) => {
  expect(mergeFilters(undefined, ...sets)).toEqual(expected);
});
