import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { isPast } from 'date-fns/isPast';
import { isToday as isTodayOf } from 'date-fns/isToday';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';

/** The API's calendar dates. Texts of this form sort by time. */
export const SHORT_DATE_FORMAT = 'yyyy-MM-dd';
/** The dates of the health history. */
export const SHORT_DATE_FORMAT_SLASH = 'MM/dd/yyyy';
export const CALENDAR_PICKER_DATE_FORMAT = 'yyyy-MM-dd HH:mm';
export const CALENDAR_PICKER_MONTH_FORMAT = 'LLLL yyyy';
export const LONG_MONTH_FORMAT = 'LLLL yyyy';

/** "Jan 1, 2020", or "1 ene 2020": the date library follows the application's language. */
const displayFormat = 'PP';

export { currentYear } from './currentYear.ts';

type DateText = string | null | undefined;

/** Documents may lack a date or hold something else there, which is an invalid date and no reason to fail. */
const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

const read = (text: DateText, pattern: string): Date => parse(textOf(text), pattern, new Date());
const readMoment = (text: DateText): Date => parseISO(textOf(text));

/**
 * A calendar date is the day that the server wrote, wherever the phone is: a time or an offset behind it must
 * not move it to the day before.
 */
const readDay = (text: DateText): Date =>
  read(textOf(text).slice(0, SHORT_DATE_FORMAT.length), SHORT_DATE_FORMAT);

const show = (date: Date, text: string, pattern = displayFormat): string =>
  isValid(date) ? format(date, pattern) : text;

/** A text that is no date is shown as it came. */
export const formattedDate = (date: DateText): string | undefined =>
  date ? show(readDay(date), date) : undefined;

export function formattedDateRange(begin: DateText, end: DateText): string | undefined {
  const days = [...new Set([formattedDate(begin), formattedDate(end)])];
  return days.filter(Boolean).join(' - ') || undefined;
}

export const formatDateFromFormat = (date: string, pattern: string): string =>
  show(read(date, pattern), date);

export const formatDateFromFormatToFormat = (
  date: string,
  { fromFormat = CALENDAR_PICKER_DATE_FORMAT, toFormat }: { fromFormat?: string; toFormat: string },
): string => show(read(date, fromFormat), date, toFormat);

/** The day on which a moment falls here. */
export const formatMonthDayYearShortDate = (moment: DateText): string | undefined =>
  moment ? show(readMoment(moment), moment) : undefined;

export const getTimeFromDate = (moment: DateText): string => show(readMoment(moment), '', 'h:mm a');

export const isToday = (moment: DateText): boolean => isTodayOf(readMoment(moment));

/** To the millisecond, so that two photos taken at once don't share a name. */
export const formattedAttachmentNameDateTime = (moment: string): string =>
  format(parseISO(moment), 'yyyy-MM-dd-HHmmss-SSS');

export const dateHasPassed = (date: DateText): boolean => isPast(readMoment(date));

/** An effective date counts from the beginning of its day. */
export const isExpired = (date: DateText): boolean => isPast(readDay(date));

export const isDateInRange = (date: Date, earliest: Date, latest: Date): boolean =>
  date >= earliest && date <= latest;

const dayInMilliseconds = 24 * 60 * 60 * 1000;

/** Midnight UTC of each day, both ends included, as the native date pickers take them. */
export function getUTCDatesInRange(first: Date, last: Date): number[] {
  const firstDay = Math.floor(first.getTime() / dayInMilliseconds);
  const lastDay = Math.floor(last.getTime() / dayInMilliseconds);
  return Array.from(
    { length: Math.max(0, lastDay - firstDay + 1) },
    (_, day) => (firstDay + day) * dayInMilliseconds,
  );
}

/**
 * The days on which a change that goes by months may take effect: the first of each month within the bounds,
 * or the earliest day when no month begins between them.
 */
export function getValidMonthlyEffectiveDates(
  earliest: DateText,
  latest: DateText,
): { label: string; value: string }[] {
  const [first, last] = [readDay(earliest), readDay(latest)];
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

/** As the pharmacies' opening hours write them, in the order of the week. */
const daysOfWeek = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

export const getCurrentDayOfWeek = (): string => daysOfWeek[new Date().getDay()];

export const createDayOfWeekSortFunction =
  <Field extends string>(field: Field) =>
  (a: Readonly<Record<Field, string>>, b: Readonly<Record<Field, string>>): number =>
    daysOfWeek.indexOf(a[field]) - daysOfWeek.indexOf(b[field]);

/** The day's name in the application's language, to stand at the beginning of a line. */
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

/** Orders the latest date first; whatever is no date comes last. */
export function compareDates(a: FormattedDate, b: FormattedDate): number {
  const first = read(a.date, a.format).getTime() || -Infinity;
  const second = read(b.date, b.format).getTime() || -Infinity;
  return first === second ? 0 : second - first;
}
