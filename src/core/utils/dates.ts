import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDefaultOptions } from 'date-fns/getDefaultOptions';
import { isPast } from 'date-fns/isPast';
import { isToday as isTodayOf } from 'date-fns/isToday';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';

import { i18n } from '@resources/i18n';

/** The API's date format. These strings sort chronologically. */
export const SHORT_DATE_FORMAT = 'yyyy-MM-dd';
/** The date format of the health history. */
export const SHORT_DATE_FORMAT_SLASH = 'MM/dd/yyyy';
export const CALENDAR_PICKER_DATE_FORMAT = 'yyyy-MM-dd HH:mm';
export const CALENDAR_PICKER_MONTH_FORMAT = 'LLLL yyyy';
export const LONG_MONTH_FORMAT = 'LLLL yyyy';

/** "Jan 1, 2020", or "1 ene 2020": the date library follows the application's language. */
const displayFormat = 'PP';

export { currentYear } from './currentYear.ts';

type DateText = string | null | undefined;

/** Missing or malformed values become an invalid date instead of throwing. */
const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

const parseAs = (text: DateText, pattern: string): Date => parse(textOf(text), pattern, new Date());
const parseTimestamp = (text: DateText): Date => parseISO(textOf(text));

/**
 * Parses only the date part, so a trailing time or offset can't shift it to the previous day in the device's
 * time zone.
 */
export const parseDay = (text: DateText): Date =>
  parseAs(textOf(text).slice(0, SHORT_DATE_FORMAT.length), SHORT_DATE_FORMAT);

const formatOr = (date: Date, text: string, pattern = displayFormat): string =>
  isValid(date) ? format(date, pattern) : text;

/** An unparseable string is returned unchanged. A day in the year 9999 means that a period has no end. */
export function formattedDate(date: DateText): string | undefined {
  if (textOf(date).startsWith('9999-')) return i18n.t('global.noEndDate');
  return date ? formatOr(parseDay(date), date) : undefined;
}

export function formattedDateRange(begin: DateText, end: DateText): string | undefined {
  const days = [...new Set([formattedDate(begin), formattedDate(end)])];
  return days.filter(Boolean).join(' - ') || undefined;
}

export const formatDateFromFormat = (date: string, pattern: string): string =>
  formatOr(parseAs(date, pattern), date);

export const formatDateFromFormatToFormat = (
  date: string,
  { fromFormat = CALENDAR_PICKER_DATE_FORMAT, toFormat }: { fromFormat?: string; toFormat: string },
): string => formatOr(parseAs(date, fromFormat), date, toFormat);

/** The local date of a timestamp. */
export const formatMonthDayYearShortDate = (timestamp: DateText): string | undefined =>
  timestamp ? formatOr(parseTimestamp(timestamp), timestamp) : undefined;

const timeFormat = 'h:mm a';

/** "3:05 PM", or "3:05 p.m." as in the Spanish texts. */
const displayTimeFormat = () => (getDefaultOptions().locale?.code === 'es' ? 'h:mm aaaa' : timeFormat);

export const getTimeFromDate = (timestamp: DateText): string =>
  formatOr(parseTimestamp(timestamp), '', displayTimeFormat());

/** For a time such as "8:00 AM". Other text is returned unchanged. */
export const formattedTime = (time: string): string =>
  formatOr(parseAs(time, timeFormat), time, displayTimeFormat());

export const isToday = (timestamp: DateText): boolean => isTodayOf(parseTimestamp(timestamp));

/** Includes milliseconds, so photos taken in quick succession get different names. */
export const formattedAttachmentNameDateTime = (timestamp: string): string =>
  format(parseISO(timestamp), 'yyyy-MM-dd-HHmmss-SSS');

export const dateHasPassed = (date: DateText): boolean => isPast(parseTimestamp(date));

/** An effective date applies from the start of its day. */
export const isExpired = (date: DateText): boolean => isPast(parseDay(date));

export const isDateInRange = (date: Date, earliest: Date, latest: Date): boolean =>
  date >= earliest && date <= latest;

const dayInMilliseconds = 24 * 60 * 60 * 1000;

/** Midnight UTC of each day in the inclusive range, as the native date pickers expect. */
export function getUTCDatesInRange(first: Date, last: Date): number[] {
  const firstDay = Math.floor(first.getTime() / dayInMilliseconds);
  const lastDay = Math.floor(last.getTime() / dayInMilliseconds);
  return Array.from(
    { length: Math.max(0, lastDay - firstDay + 1) },
    (_, day) => (firstDay + day) * dayInMilliseconds,
  );
}

/**
 * Valid effective dates for a monthly change: the first of each month in the range, or the earliest day if no
 * month starts within it.
 */
export function getValidMonthlyEffectiveDates(
  earliest: DateText,
  latest: DateText,
): { label: string; value: string }[] {
  const [first, last] = [parseDay(earliest), parseDay(latest)];
  if (!isValid(first) || !isValid(last)) return [];
  const days: Date[] = [];
  for (let day = startOfMonth(first); day <= last; day = addMonths(day, 1)) {
    if (day >= first) days.push(day);
  }
  return (days.length > 0 ? days : [first]).map((day) => ({
    label: format(day, displayFormat),
    value: format(day, CALENDAR_PICKER_DATE_FORMAT),
  }));
}

/** Weekday names as used in pharmacy opening hours, in week order. */
const daysOfWeek = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** Accepts any letter case and abbreviations, such as "Mon." for "MONDAY". Other values are returned unchanged. */
export function parseDayOfWeek(value: string): string {
  const start = value.replace('.', '').toUpperCase();
  return (start.length > 1 && daysOfWeek.find((day) => day.startsWith(start))) || value;
}

export const isDayOfWeek = (value: string): boolean => daysOfWeek.includes(value);

export const getCurrentDayOfWeek = (): string => daysOfWeek[new Date().getDay()];

export const createDayOfWeekSortFunction =
  <Field extends string>(field: Field) =>
  (a: Readonly<Record<Field, string>>, b: Readonly<Record<Field, string>>): number =>
    daysOfWeek.indexOf(a[field]) - daysOfWeek.indexOf(b[field]);

/** The localized weekday name, capitalized. */
export function getLocaleDayOfWeek(dayOfWeek: string): string {
  const index = daysOfWeek.indexOf(dayOfWeek);
  if (index < 0) return dayOfWeek;
  const aSunday = new Date(2023, 0, 1);
  const name = format(addDays(aSunday, index), 'EEEE');
  return name.charAt(0).toUpperCase() + name.slice(1);
}

interface FormattedDate {
  date: string;
  format: string;
}

/** Sorts newest first; invalid dates come last. */
export function compareDates(a: FormattedDate, b: FormattedDate): number {
  const first = parseAs(a.date, a.format).getTime() || -Infinity;
  const second = parseAs(b.date, b.format).getTime() || -Infinity;
  return first === second ? 0 : second - first;
}
