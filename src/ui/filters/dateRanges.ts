import { format } from 'date-fns/format';
import { startOfYear } from 'date-fns/startOfYear';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';

import { formatDateFromFormatToFormat, SHORT_DATE_FORMAT } from '@core/utils/dates';

import {
  type CalendarPickerType,
  calendarPickerTypeMap,
  type QuickRangeItem,
  type QuickRangeLabels,
} from './model';

/** The ranges are relative to today, so they are recomputed on every call. */
export const getQuickRangeItems = (labels: QuickRangeLabels): QuickRangeItem[] => {
  const today = new Date();
  const thisYear = startOfYear(today);
  const item = (label: string, from: Date, to = today): QuickRangeItem => ({
    label,
    fromValue: format(from, SHORT_DATE_FORMAT),
    toValue: format(to, SHORT_DATE_FORMAT),
  });
  return [
    item(labels.lastSevenDays, subDays(today, 7)),
    item(labels.lastThirtyDays, subDays(today, 30)),
    item(labels.lastSixtyDays, subDays(today, 60)),
    item(labels.lastSixMonths, subMonths(today, 6)),
    item(labels.currentYear, thisYear),
    item(labels.previousYear, subYears(thisYear, 1), thisYear),
  ];
};

/** Finds the quick range matching these dates today; a range selected on an earlier day counts as custom. */
export const getQuickRangeItem = (
  [from, to]: readonly string[] = [],
  items: readonly QuickRangeItem[] = [],
): QuickRangeItem | undefined =>
  from && to ? items.find(({ fromValue, toValue }) => fromValue === from && toValue === to) : undefined;

/**
 * True for valid dates in `SHORT_DATE_FORMAT`. These strings sort chronologically, so long lists can be
 * filtered and searched without creating a Date per record.
 */
export const isShortDate = (text: string | undefined): text is string => {
  const time = Date.parse(text ?? '');
  return !Number.isNaN(time) && new Date(time).toISOString().slice(0, SHORT_DATE_FORMAT.length) === text;
};

/** The earliest date in that field, or an empty string if no record has one. */
export const getMinimumFromDateRange = <Field extends string>(
  records: readonly Readonly<Partial<Record<Field, string>>>[] = [],
  field: Field,
): string =>
  records.reduce((earliest, { [field]: date }) => {
    const isEarlier = !!date && (!earliest || date < earliest);
    return isEarlier && isShortDate(date) ? date : earliest;
  }, '');

/** Lower bound of a custom range: the earliest record's date, falling back to January 1 of last year. */
export const getEarliestSelectableDay = (minimumFromDate: string): string =>
  minimumFromDate || format(subYears(startOfYear(new Date()), 1), SHORT_DATE_FORMAT);

const clamp = (day: string, first: string, last: string): string => {
  const notTooEarly = day < first ? first : day;
  return notTooEarly > last ? last : notTooEarly;
};

/**
 * Returns the custom range after a pick, clamped because the calendars' month arrows can go past the limits.
 * A start date after the end date moves the end date too; the end date never moves the start date.
 */
export const getCustomRange = (
  [from, to]: readonly string[],
  calendar: CalendarPickerType,
  picked: string,
  { earliest, latest }: { earliest: string; latest: string },
): string[] => {
  const day = formatDateFromFormatToFormat(picked, { toFormat: SHORT_DATE_FORMAT });
  if (calendar === calendarPickerTypeMap.TO) return [from, clamp(day, from, latest)];
  const first = clamp(day, earliest, latest);
  return [first, first > to ? first : to];
};
