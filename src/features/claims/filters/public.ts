/** The filter framework that claims, prescriptions and prior authorisations share. */
export { ActiveFilterSubHeader } from './components/ActiveFilterSubHeader';
export { FilterIcon } from './components/FilterIcon';
export { getMinimumFromDateRange, getQuickRangeItem, getQuickRangeItems, isShortDate } from './dateRanges';
export {
  filterIsChecked,
  getHasFilterDiff,
  hasActiveFilters,
  mergeFilters,
  onCheckboxChange,
  onClearFilter,
  onClearFiltersByType,
} from './filterSet';
export { buildMemberDisplayName, capitalizeFirstLetter, getMemberLabel } from './memberLabels';
export * from './model';
