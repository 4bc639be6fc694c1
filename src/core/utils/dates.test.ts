/** @jest-environment ./jest.timeZones.js */
import { setDefaultOptions } from 'date-fns';
import { es } from 'date-fns/locale/es';

import {
  CALENDAR_PICKER_DATE_FORMAT,
  compareDates,
  createDayOfWeekSortFunction,
  dateHasPassed,
  formatDateFromFormat,
  formatDateFromFormatToFormat,
  formatMonthDayYearShortDate,
  formattedAttachmentNameDateTime,
  formattedDate,
  formattedDateRange,
  formattedTime,
  getCurrentDayOfWeek,
  getLocaleDayOfWeek,
  getTimeFromDate,
  getUTCDatesInRange,
  getValidMonthlyEffectiveDates,
  isExpired,
  isToday,
  SHORT_DATE_FORMAT,
  SHORT_DATE_FORMAT_SLASH,
} from './dates';

declare const setTimeZone: (zone: string) => void;

const hour = 3_600_000;

describe.each(['America/Los_Angeles', 'Asia/Tokyo', 'UTC'])('in %s', (zone) => {
  beforeAll(() => setTimeZone(zone));
  afterEach(() => jest.useRealTimers());

  it.each([
    ['2020-01-01', 'Jan 1, 2020'],
    ['2018-12-04T00:00:00Z', 'Dec 4, 2018'],
    ['2018-12-04T23:59:59.000+0000', 'Dec 4, 2018'],
    ['N/A', 'N/A'],
    ['9999-12-31', 'no end date'],
    ['', undefined],
    [undefined, undefined],
  ])('formats the date %s without a time zone shift', (date, text) => {
    expect(formattedDate(date)).toBe(text);
  });

  it('preserves the day across calendar, filter and API formats', () => {
    const toApi = { toFormat: SHORT_DATE_FORMAT };
    const toCalendar = { fromFormat: SHORT_DATE_FORMAT, toFormat: CALENDAR_PICKER_DATE_FORMAT };
    expect(formatDateFromFormatToFormat('2024-03-10 02:30', toApi)).toBe('2024-03-10');
    expect(formatDateFromFormatToFormat('2024-03-10', toCalendar)).toBe('2024-03-10 00:00');
    expect(formatDateFromFormatToFormat('2024-03-10 00:00', { toFormat: 'yyyyMMdd' })).toBe('20240310');
    expect(formatDateFromFormat('2024-03-10 00:00', CALENDAR_PICKER_DATE_FORMAT)).toBe('Mar 10, 2024');
    expect(formatDateFromFormat('soon', CALENDAR_PICKER_DATE_FORMAT)).toBe('soon');
  });

  it('formats a timestamp in local time', () => {
    const moment = '2024-04-26T22:05:00Z';
    const shown = { 'America/Los_Angeles': '3:05 PM', 'Asia/Tokyo': '7:05 AM', UTC: '10:05 PM' }[zone];
    expect(getTimeFromDate(moment)).toBe(shown);
    expect(formatMonthDayYearShortDate(moment)).toBe(zone === 'Asia/Tokyo' ? 'Apr 27, 2024' : 'Apr 26, 2024');
  });

  it('treats an effective date as expired from the start of its day', () => {
    jest.useFakeTimers({ now: new Date(2024, 4, 1, 0, 0, 1) });
    expect(isExpired('2024-05-01')).toBe(true);
    expect(isExpired('2024-05-01T00:00:00Z')).toBe(true);
    expect(isExpired('2024-05-02')).toBe(false);
    expect(isToday(new Date(2024, 4, 1, 23, 59).toISOString())).toBe(true);
    expect(getCurrentDayOfWeek()).toBe('WEDNESDAY');
  });

  it('gives the native date pickers the same days in every time zone', () => {
    const days = getUTCDatesInRange(new Date('2024-02-28'), new Date('2024-03-01'));
    expect(days.map((day) => new Date(day).toISOString())).toEqual([
      '2024-02-28T00:00:00.000Z',
      '2024-02-29T00:00:00.000Z',
      '2024-03-01T00:00:00.000Z',
    ]);
  });

  it.each([
    ['2024-05-01', '2024-07-01', ['2024-05-01 00:00', '2024-06-01 00:00', '2024-07-01 00:00']],
    ['2024-05-15', '2024-07-31', ['2024-06-01 00:00', '2024-07-01 00:00']],
    ['2024-05-15', '2024-05-20', ['2024-05-15 00:00']],
    ['', '', []],
  ])('lists the first of each month from %s to %s', (earliest, latest, values) => {
    expect(getValidMonthlyEffectiveDates(earliest, latest).map(({ value }) => value)).toEqual(values);
  });
});

it('distinguishes past from future timestamps', () => {
  expect(dateHasPassed(new Date(Date.now() - 60_000).toISOString())).toBe(true);
  expect(dateHasPassed(new Date(Date.now() + 24 * hour).toISOString())).toBe(false);
});

it.each<unknown>([undefined, null, 1_714_140_309_007])(
  'survives a document that holds %s for a date',
  (value) => {
    const date = value as string;
    expect(formattedDate(date)).toBe(date || undefined);
    expect(formatDateFromFormat(date, SHORT_DATE_FORMAT)).toBe(date);
    expect([getTimeFromDate(date), isToday(date), dateHasPassed(date), isExpired(date)]).toEqual([
      '',
      false,
      false,
      false,
    ]);
  },
);

it.each([
  ['2024-01-02', '2024-02-03', 'Jan 2, 2024 - Feb 3, 2024'],
  ['2024-01-02', '2024-01-02', 'Jan 2, 2024'],
  ['2024-01-02', '', 'Jan 2, 2024'],
  ['2024-01-02', '9999-12-31', 'Jan 2, 2024 - no end date'],
  ['', undefined, undefined],
])('formats the range from %s to %s', (begin, end, text) => {
  expect(formattedDateRange(begin, end)).toBe(text);
});

it('sorts visits newest first, with undated ones last', () => {
  const visits = ['', '12/31/2022', '01/15/2024', '06/01/2023'];
  const asDate = (date: string) => ({ date, format: SHORT_DATE_FORMAT_SLASH });
  expect(visits.sort((a, b) => compareDates(asDate(a), asDate(b)))).toEqual([
    '01/15/2024',
    '06/01/2023',
    '12/31/2022',
    '',
  ]);
});

it('sorts opening hours by weekday and translates day names to Spanish', () => {
  const hours = [{ dayOfWeek: 'SATURDAY' }, { dayOfWeek: 'MONDAY' }, { dayOfWeek: 'SUNDAY' }];
  expect(hours.sort(createDayOfWeekSortFunction('dayOfWeek')).map(({ dayOfWeek }) => dayOfWeek)).toEqual([
    'SUNDAY',
    'MONDAY',
    'SATURDAY',
  ]);
  setDefaultOptions({ locale: es });
  expect(getLocaleDayOfWeek('WEDNESDAY')).toBe('Miércoles');
  expect(formattedDate('2020-01-01')).toBe('1 ene 2020');
  expect(getTimeFromDate('2024-04-26T15:05:00')).toBe('3:05 p.m.');
  expect(['8:00 AM', '12:00 AM', 'noon'].map(formattedTime)).toEqual(['8:00 a.m.', '12:00 a.m.', 'noon']);
});

it('formats a timestamp that is safe in file names', () => {
  expect(formattedAttachmentNameDateTime('2024-04-26T14:05:09.007Z')).toMatch(/^2024-04-2\d-\d{6}-007$/);
});
