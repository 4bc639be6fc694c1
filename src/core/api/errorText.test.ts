import { getErrorString } from './errorText';

it.each([
  [undefined, ''],
  [false, ''],
  [0, ''],
  [true, ''],
  [404, '404'],
  ['No network', 'No network'],
  [new TypeError('offline'), 'offline'],
  [{ status: 500 }, ''],
  [['a', 'b'], 'a,b'],
  [
    'https://api.example/drugs?name=x&zip=1 returned status 500',
    'https://api.example/drugs returned status 500',
  ],
  ['/drugs/4?name=x#top', '/drugs/4'],
  ['Really? Yes/no? Maybe', 'Really? Yes/no? Maybe'],
])('formats %p as %p', (failure, text) => {
  expect(getErrorString(failure)).toBe(text);
});
