import { isValidCityStateFormat } from '@core/utils/location';

import { cityStateInputError } from './locationInput';

it.each([
  [' Chicago , il ', true, null],
  ['Chicago, QV', true, null],
  ['Chicago, IL, USA', true, null],
  ['LA, CA', false, /valid city and state/],
  ['Chicago', false, /valid city and state/],
  ['Chicago, XX', false, /valid city and state/],
  ['Chicago 7, IL', false, /valid ZIP code, or city and state/],
  ['', false, /valid ZIP code, or city and state/],
  ['60601', false, null],
  ['6060', false, /5-digit ZIP/],
])('validates the location "%s"', (text, isCityAndState, error) => {
  expect(isValidCityStateFormat(text)).toBe(isCityAndState);
  expect(cityStateInputError(text) ?? '').toMatch(error ?? /^$/);
});
