import { FILTER_TYPE, type ActiveFilters, type FilterSet } from './model';

const withList = (filters: FilterSet, type: string, list: string[]): FilterSet => ({
  ...filters,
  activeFilters: { ...filters.activeFilters, [type]: list },
});

const withoutFirst = (list: readonly string[], value: string): string[] => {
  const first = list.indexOf(value);
  return list.filter((_, index) => index !== first);
};

/** Toggles the value in the list. */
export const onCheckboxChange = (list: readonly string[] = [], value = ''): string[] => {
  if (!value) return [...list];
  return list.includes(value) ? withoutFirst(list, value) : [...list, value];
};

/** For lists that hold their values in lower case. */
export const filterIsChecked = (list: readonly string[] = [], value = ''): boolean =>
  !!value && list.includes(value.toLowerCase());

const clearedByValue: readonly string[] = [FILTER_TYPE.MEMBER, FILTER_TYPE.PROVIDER];

/**
 * A date range is cleared as a whole. Checkbox filter types are left unchanged; their checkboxes toggle them.
 */
export const onClearFilter = (filters: FilterSet, type: string, value: string): FilterSet => {
  if (type === FILTER_TYPE.DATE_RANGE) return withList(filters, type, []);
  const list = filters.activeFilters[type];
  return list && value && clearedByValue.includes(type)
    ? withList(filters, type, withoutFirst(list, value))
    : filters;
};

export const onClearFiltersByType = (filters: FilterSet, type: string): FilterSet =>
  filters.activeFilters && type ? withList(filters, type, []) : filters;

export const hasActiveFilters = (filters?: FilterSet): boolean =>
  Object.values(filters?.activeFilters ?? {}).some((list) => !!list?.length);

const includesAll = (list: readonly string[], values: readonly string[]) =>
  values.every((value) => !value || list.includes(value));

/** Whether the candidate's selection differs from the reference, ignoring order and duplicates. */
export const getHasFilterDiff = (reference: ActiveFilters, candidate: ActiveFilters): boolean =>
  Object.entries(candidate).some(([type, list = []]) => {
    const known = reference[type] ?? [];
    return !includesAll(known, list) || !includesAll(list, known);
  });

/** For each filter type, the last non-empty list wins. */
export const mergeFilters = (...all: readonly (ActiveFilters | undefined)[]): ActiveFilters =>
  Object.fromEntries(
    all
      .flatMap((filters) => Object.entries(filters ?? {}))
      .filter(([, list]) => !!list?.length)
      .map(([type, list]) => [type, [...new Set(list)]]),
  );
