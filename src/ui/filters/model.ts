/** The filter types; each is the key of its selected values in a filter set. */
export const FILTER_TYPE = {
  DATE_RANGE: 'dateRange',
  MEMBER: 'member',
  PROVIDER: 'provider',
  STATUS: 'status',
  PRESCRIBER: 'prescriber',
  SORT: 'sort',
} as const;

/**
 * The selected values per filter type. A missing type or an empty list doesn't filter; a date range is two
 * inclusive dates in `SHORT_DATE_FORMAT`.
 */
export type ActiveFilters = Partial<Record<string, string[]>>;

/** The value edited by filter screens and passed to the actions that store filters. */
export interface FilterSet {
  activeFilters: ActiveFilters;
}

/** A named date range relative to today. */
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
  /** The value stored in the filter set when the member is selected. */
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
  /** The name, also used as the value in the filter set. */
  provider: string;
}

export interface StatusOption {
  status: string;
  /** Translation key under "components.badge"; falls back to the raw status. */
  translationKey?: string;
}

/** Prefix of the row IDs on the date range screen. */
export const QUICK_RANGE_KEY = 'quickRange';

/** The two calendars of a custom range. */
export const calendarPickerTypeMap = { FROM: 'from', TO: 'to' } as const;
export type CalendarPickerType = (typeof calendarPickerTypeMap)[keyof typeof calendarPickerTypeMap];
