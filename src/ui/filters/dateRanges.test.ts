/*
 * Checks the quick ranges, the matching of dates to them, and the limits and updates of custom
 * ranges. Tests that depend on today's date set a fake clock first.
 */
import {
  getCustomRange,
  getEarliestSelectableDay,
  getMinimumFromDateRange,
  getQuickRangeItem,
  getQuickRangeItems,
} from './dateRanges';

/**
 * The key order matters: one test compares `Object.values` of this object with the order of the
 * items.
 */
const labels = {
  lastSevenDays: '7 days',
  lastThirtyDays: '30 days',
  lastSixtyDays: '60 days',
  lastSixMonths: '6 months',
  currentYear: 'this year',
  previousYear: 'last year',
};

// Keeps one test's fixed date from leaking into the next.
afterEach(() => jest.useRealTimers());

/** Uses late evening, when it is already the next day in other time zones. */
const rangesOn = (day: string) => {
  // Without a zone suffix, the time is read as local time.
  jest.useFakeTimers({ now: new Date(`${day}T23:30`) });
  return getQuickRangeItems(labels);
};

// Six months before August 31 has no matching day, so it becomes February 28.
it.each([
  ['2025-08-31', ['2025-08-24', '2025-08-01', '2025-07-02', '2025-02-28', '2025-01-01', '2024-01-01']],
  ['2024-01-01', ['2023-12-25', '2023-12-02', '2023-11-02', '2023-07-01', '2024-01-01', '2023-01-01']],
])('computes the quick ranges on %s', (today, from) => {
  const items = rangesOn(today);
  expect(items.map(({ fromValue }) => fromValue)).toEqual(from);
  // Last year's range ends on January 1 of this year, not on December 31.
  expect(items.map(({ toValue }) => toValue)).toEqual([
    ...Array(5).fill(today),
    `${today.slice(0, 4)}-01-01`,
  ]);
  expect(items.map(({ label }) => label)).toEqual(Object.values(labels));
});

it('matches the first quick range with the same dates, and only on the same day', () => {
  // On January 8, "7 days" and "this year" both start on January 1, so the order of the items
  // decides.
  const items = rangesOn('2025-01-08');
  const lastWeek = ['2025-01-01', '2025-01-08'];
  expect(getQuickRangeItem(lastWeek, items)?.label).toBe('7 days');
  expect(getQuickRangeItem(lastWeek, rangesOn('2025-01-09'))).toBeUndefined();
  expect([getQuickRangeItem(['2025-01-01'], items), getQuickRangeItem(['', ''], items)]).toEqual([
    undefined,
    undefined,
  ]);
});

const limits = { earliest: '2025-01-15', latest: '2025-03-20' };

// A start past the end takes the end along, while an end before the start stops at the start:
// January 20 becomes February 1.
it.each([
  ['from', '2025-02-10', ['2025-02-10', '2025-03-01']],
  ['from', '2025-03-05', ['2025-03-05', '2025-03-05']],
  ['from', '2024-12-01', ['2025-01-15', '2025-03-01']],
  ['from', '2025-04-01', ['2025-03-20', '2025-03-20']],
  ['to', '2025-04-01', ['2025-02-01', '2025-03-20']],
  ['to', '2025-01-20', ['2025-02-01', '2025-02-01']],
] as const)('updates a custom range when the "%s" date is set to %s', (calendar, day, expected) => {
  expect(getCustomRange(['2025-02-01', '2025-03-01'], calendar, `${day} 09:30`, limits)).toEqual(expected);
});

it('limits a custom range to the earliest record, falling back to last year', () => {
  jest.useFakeTimers({ now: new Date('2025-06-01T12:00') });
  // Malformed and missing dates are skipped, and the earliest record is deliberately not the
  // first.
  const records = [{ day: '2025-03-01' }, { day: 'soon' }, {}, { day: '2023-02-01' }];
  expect(getEarliestSelectableDay(getMinimumFromDateRange(records, 'day'))).toBe('2023-02-01');
  expect(getEarliestSelectableDay(getMinimumFromDateRange([{ day: 'soon' }], 'day'))).toBe('2024-01-01');
});
