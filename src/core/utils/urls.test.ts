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
