import { isNumber, numberToCurrency, safeParseInt, spendingRatio } from './numbers';

it.each([
  [1234.5, true, '$1,234.50'],
  [1234.5, false, '$1,235'],
  ['19.9', true, '$19.90'],
  [-1234.5, true, '-$1,234.50'],
  [-2.5, false, '-$3'],
  [-0.4, false, '$0'],
  [0.3 - 0.1 - 0.2, true, '$0.00'],
  [-8.575, true, '-$8.58'],
])('formats %s as currency', (amount, withCents, text) => {
  expect(numberToCurrency(amount, withCents)).toBe(text);
});

it.each([
  ['12', 12],
  [3.7, 3.7],
  ['12a', -1],
  ['-5', -1],
  ['', -1],
  [undefined, -1],
])('parses %s as an integer', (value, result) => {
  expect(safeParseInt(value, { invalidResult: -1 })).toBe(result);
});

it('accepts numeric strings without a sign or separator', () => {
  const values = ['1', '1.5', 0, '1.', '.5', '-1', '1,000', Number.NaN, null];
  expect(values.filter(isNumber)).toEqual(['1', '1.5', 0]);
});

it.each([
  [50, 200, 0.25],
  [300, 200, 1],
  [-1, 200, 0],
  [10, 0, 0],
  [Number.NaN, 10, 0],
])('computes the spending ratio for %s of %s', (spent, total, ratio) => {
  expect(spendingRatio(spent, total)).toBe(ratio);
});
