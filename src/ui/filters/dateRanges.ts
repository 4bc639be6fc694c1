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

/** They move with today, so they are worked out anew at each call. */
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

/** The quick range that these two dates are today; a range that was chosen on another day is a custom one. */
export const getQuickRangeItem = (
  [from, to]: readonly string[] = [],
  items: readonly QuickRangeItem[] = [],
): QuickRangeItem | undefined =>
  from && to ? items.find(({ fromValue, toValue }) => fromValue === from && toValue === to) : undefined;

/**
 * True for the days that `SHORT_DATE_FORMAT` writes. Their texts sort by time, so long lists are filtered and
 * searched without making a date of each record.
 */
export const isShortDate = (text: string | undefined): text is string => {
  const time = Date.parse(text ?? '');
  return !Number.isNaN(time) && new Date(time).toISOString().slice(0, SHORT_DATE_FORMAT.length) === text;
};

/** The earliest date of that field, or the empty text when no record has one. */
export const getMinimumFromDateRange = <Field extends string>(
  records: readonly Readonly<Partial<Record<Field, string>>>[] = [],
  field: Field,
): string =>
  records.reduce((earliest, { [field]: date }) => {
    const isEarlier = !!date && (!earliest || date < earliest);
    return isEarlier && isShortDate(date) ? date : earliest;
  }, '');

/** The first day of a custom range: that of the earliest record, or without one the first of last year. */
export const getEarliestSelectableDay = <Field extends string>(
  records: readonly Readonly<Partial<Record<Field, string>>>[],
  field: Field,
): string =>
  getMinimumFromDateRange(records, field) || format(subYears(startOfYear(new Date()), 1), SHORT_DATE_FORMAT);

const holdBetween = (day: string, first: string, last: string): string => {
  const notTooEarly = day < first ? first : day;
  return notTooEarly > last ? last : notTooEarly;
};

/**
 * The custom range after a pick on one of its two calendars, whose month arrows lead past the limits. A first day
 * takes the last one along when it would come after it; a last day never moves the first.
 */
export const getCustomRange = (
  [from, to]: readonly string[],
  calendar: CalendarPickerType,
  picked: string,
  { earliest, latest }: { earliest: string; latest: string },
): string[] => {
  const day = formatDateFromFormatToFormat(picked, { toFormat: SHORT_DATE_FORMAT });
  if (calendar === calendarPickerTypeMap.TO) return [from, holdBetween(day, from, latest)];
  const first = holdBetween(day, earliest, latest);
  return [first, first > to ? first : to];
};
