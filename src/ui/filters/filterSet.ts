import { FILTER_TYPE, type ActiveFilters, type FilterSet } from './model';

const withList = (filters: FilterSet, type: string, list: string[]): FilterSet => ({
  ...filters,
  activeFilters: { ...filters.activeFilters, [type]: list },
});

const withoutFirst = (list: readonly string[], value: string): string[] => {
  const first = list.indexOf(value);
  return list.filter((_, place) => place !== first);
};

/** Adds the value, or takes it away when it is there. */
export const onCheckboxChange = (list: readonly string[] = [], value = ''): string[] => {
  if (!value) return [...list];
  return list.includes(value) ? withoutFirst(list, value) : [...list, value];
};

/** For lists that hold their values in lower case. */
export const filterIsChecked = (list: readonly string[] = [], value = ''): boolean =>
  !!value && list.includes(value.toLowerCase());

const clearedByValue: readonly string[] = [FILTER_TYPE.MEMBER, FILTER_TYPE.PROVIDER];

/** A date range goes as a whole. Values of types that are chosen by checkboxes stay: those toggle them. */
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

const holdsAll = (list: readonly string[], values: readonly string[]) =>
  values.every((value) => !value || list.includes(value));

/** Whether the candidate chooses otherwise than the reference. Order and repetition make no difference. */
export const getHasFilterDiff = (reference: ActiveFilters, candidate: ActiveFilters): boolean =>
  Object.entries(candidate).some(([type, list = []]) => {
    const known = reference[type] ?? [];
    return !holdsAll(known, list) || !holdsAll(list, known);
  });

/** Of each type the last list that chooses something. */
export const mergeFilters = (...all: readonly (ActiveFilters | undefined)[]): ActiveFilters =>
  Object.fromEntries(
    all
      .flatMap((filters) => Object.entries(filters ?? {}))
      .filter(([, list]) => !!list?.length)
      .map(([type, list]) => [type, [...new Set(list)]]),
  );
