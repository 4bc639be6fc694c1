import { endDateOf, idOf, isSameId, phoneOf, textOf } from './normalize';

it.each([
  ['ANA LEE   ', 'ANA LEE'],
  ['    ', ''],
  ['0000000000', '0000000000'],
  [1.5, '1.5'],
  [{}, undefined],
  ['0001-01-01T00:00:00', undefined],
  ['1900-01-01 00:00:00 ', undefined],
  ['01/01/1900', undefined],
  ['9999-12-31', undefined],
  ['1900-01-02', '1900-01-02'],
])('reads %j as the text %j', (value, text) => expect(textOf(value)).toBe(text));

it.each([
  ['9999-12-31T00:00:00', '9999-12-31'],
  ['2030-06-30T00:00:00', '2030-06-30'],
  ['0001-01-01', undefined],
  [null, undefined],
])('reads %j as the end date %j', (value, date) => expect(endDateOf(value)).toBe(date));

it.each([
  ['515-555-0177  ', '515-555-0177'],
  ['(000) 000-0000', undefined],
  ['', undefined],
])('reads %j as the phone number %j', (value, number) => expect(phoneOf(value)).toBe(number));

it('keeps the blanks of an id, but ignores them when it compares ids', () => {
  expect(idOf('70012   ')).toBe('70012   ');
  expect(isSameId('70012   ', 70012)).toBe(true);
});
