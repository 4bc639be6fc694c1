/**
 * The filter framework that claims, prescriptions and prior authorisations share. A feature keeps two filter sets,
 * those in force and those being edited, and puts its screens together from what is here; see `FiltersClaims` and
 * `useClaimSelection` for how.
 */
export { ActiveFilterSubHeader } from './components/ActiveFilterSubHeader';
export { CheckboxFilter } from './components/CheckboxFilter';
export { Filter } from './components/Filter';
export { FilterDateRange } from './components/FilterDateRange';
export { FilterIcon } from './components/FilterIcon';
export { FilterMember } from './components/FilterMember';
export { FilterOverview } from './components/FilterOverview';
export { FilterOverviewCheckbox } from './components/FilterOverviewCheckbox';
export { FilterOverviewCheckmark } from './components/FilterOverviewCheckmark';
export { FilterOverviewValue } from './components/FilterOverviewValue';
export { FilterProvider } from './components/FilterProvider';
export { FilterScreen } from './components/FilterScreen';
export { FilterStatus } from './components/FilterStatus';
export { RadioGroupItemWithLabel } from './components/RadioGroupItemWithLabel';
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
export { FilterDateRangeScreen } from './screens/FilterDateRangeScreen';
export { FilterMemberScreen } from './screens/FilterMemberScreen';
export { FilterProviderScreen } from './screens/FilterProviderScreen';
export { MultipleChoiceScreen } from './screens/MultipleChoiceScreen';
export { type SelectionProps, SelectionScreen } from './screens/SelectionScreen';
export { useFilterDraft } from './useFilterDraft';
