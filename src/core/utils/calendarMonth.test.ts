import { onCalendarMonthArrowPress } from './calendarMonth';

it.each([
  ['2024-01-31 00:00', 'right', '2024-02-29 00:00'],
  ['2023-03-31 00:00', 'left', '2023-02-28 00:00'],
  ['2023-12-15 08:30', 'right', '2024-01-15 08:30'],
  ['2024-01-15 00:00', 'left', '2023-12-15 00:00'],
])('moves %s one month %s to %s', (value, direction, expected) => {
  expect(onCalendarMonthArrowPress(value, direction)).toBe(expected);
});

it.each(['left', 'right'])('falls back to one month ago for an invalid date (%s)', (direction) => {
  jest.useFakeTimers({ now: new Date(2024, 4, 31, 9, 5) });
  expect(onCalendarMonthArrowPress('', direction)).toBe('2024-04-30 09:05');
  jest.useRealTimers();
});
