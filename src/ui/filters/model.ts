/** By what a list can be narrowed; each is the key of its chosen values in a filter set. */
export const FILTER_TYPE = {
  DATE_RANGE: 'dateRange',
  MEMBER: 'member',
  PROVIDER: 'provider',
  STATUS: 'status',
  PRESCRIBER: 'prescriber',
  SORT: 'sort',
} as const;

/**
 * The chosen values of each filter type. An absent type and an empty list restrict nothing; a date range is
 * two dates in `SHORT_DATE_FORMAT`, both included.
 */
export type ActiveFilters = Partial<Record<string, string[]>>;

/** What every filter screen edits and every action that stores filters takes. */
export interface FilterSet {
  activeFilters: ActiveFilters;
}

/** A date range with a name; it moves with today. */
export interface QuickRangeItem {
  label: string;
  fromValue: string;
  toValue: string;
}

export interface QuickRangeLabels {
  lastSevenDays: string;
  lastThirtyDays: string;
  lastSixtyDays: string;
  lastSixMonths: string;
  currentYear: string;
  previousYear: string;
}

export interface MemberOption {
  /** The value that a filter set holds once the member is chosen. */
  id: string;
  firstName?: string;
  middleInitial?: string;
  lastName?: string;
  /** Prescribers have only this name. */
  fullName?: string;
  dateOfBirth?: string;
}

export interface ProviderOption {
  id: string;
  /** The name, which is also the value that a filter set holds. */
  provider: string;
}

export interface StatusOption {
  status: string;
  /** The key of the status's text under "components.badge"; the status itself is shown without one. */
  translationKey?: string;
}

/** Begins the identifier of each row of a date-range screen. */
export const QUICK_RANGE_KEY = 'quickRange';

/** The two calendars of a custom range. */
export const calendarPickerTypeMap = { FROM: 'from', TO: 'to' } as const;
export type CalendarPickerType = (typeof calendarPickerTypeMap)[keyof typeof calendarPickerTypeMap];
