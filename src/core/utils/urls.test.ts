import { editPhoneNumber, formatPhoneNumber } from './phone';
import { appendQueryParam } from './urls';

it.each([
  ['https://a.example/preferences', 'https://a.example/preferences?a%20b=1%262&c=true'],
  ['https://a.example/preferences/', 'https://a.example/preferences?a%20b=1%262&c=true'],
  ['/preferences?id=7', '/preferences?id=7&a%20b=1%262&c=true'],
  ['', '?a%20b=1%262&c=true'],
])('appends query parameters to "%s"', (url, result) => {
  const parameters = new Map<string, string | boolean>([
    ['a b', '1&2'],
    ['c', true],
  ]);
  expect(appendQueryParam(url, parameters)).toBe(result);
});

it.each([
  ['(312) 555-0123', '312-555-0123'],
  [13125550123, '1-312-555-0123'],
  ['23125550123', '23125550123'],
  ['312 555 012', '312 555 012'],
  [undefined, undefined],
])('formats the number %s', (value, text) => {
  expect(formatPhoneNumber(value)).toBe(text);
});

it.each([
  ['(773) 555-0100', '', '773-555-0100'],
  ['+1 773 555 0100', '', '773-555-0100'],
  ['773-555-0100 ext 12', '', '773-555-0100'],
  ['+1 (773) 555-0100;ext=12', '312-555-0123', '773-555-0100'],
  ['+44 20 7946 0958 ext 12', '', '+44 20 7946 0958 ext 12'],
  ['773,555,0100', '', '773-555-0100'],
  ['(773) 555-01', '(773) 555-0', '(773) 555-01'],
  ['773-555-01002', '773-555-0100', '773-555-0100'],
  ['773-5655-0100', '773-555-0100', '773-5655-0100'],
  ['773555-0100', '773-555-0100', '773555-0100'],
  ['+44 20 7946 0958', '773-555-0100', '+44 20 7946 0958'],
  ['+44 20 7946 0958', '', '+44 20 7946 0958'],
])('accepts "%s" after "%s" as "%s" in a phone field', (text, previous, result) => {
  expect(editPhoneNumber(text, previous)).toBe(result);
});
