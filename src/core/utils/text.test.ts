import {
  capitalizeFirstLetter,
  combineStrings,
  decodeBase64toUtf8String,
  decodeJwtToken,
  slugify,
  splitTextKeepDelimiter,
} from './text';

const encode = (text: string, alphabet: 'base64' | 'base64url') => Buffer.from(text).toString(alphabet);

it('slugifies names', () => {
  expect(slugify('Plan_Name Here')).toBe('plan-name-here');
});

it('decodes standard and URL-safe Base64 as UTF-8', () => {
  const text = 'Ñuñoa? ÿÿ~~';
  expect(encode(text, 'base64')).not.toBe(encode(text, 'base64url'));
  expect(decodeBase64toUtf8String(encode(text, 'base64'))).toBe(text);
  expect(decodeBase64toUtf8String(encode(text, 'base64url'))).toBe(text);
  expect(decodeBase64toUtf8String('')).toBeUndefined();
});

it('decodes token claims and throws on a malformed token', () => {
  const claims = { userName: 'josé', quillonMID: '7' };
  expect(decodeJwtToken(`header.${encode(JSON.stringify(claims), 'base64url')}.signature`)).toEqual(claims);
  expect(decodeJwtToken('opaque')).toBeUndefined();
  expect(() => decodeJwtToken(`header.${encode('no JSON', 'base64url')}`)).toThrow(SyntaxError);
});

it.each([
  ['Locarra® and Fennory®', ['Locarra', '®', ' and Fennory', '®']],
  ['®®', ['®', '®']],
  ['plain', ['plain']],
  ['', []],
])('keeps each delimiter in "%s" as a separate segment', (text, pieces) => {
  expect(splitTextKeepDelimiter(text, '®')).toEqual(pieces);
});

it.each(["Dr. Ana O'Neil-Lee", 'Iris D’Angelo', "Mom's Pharmacy", 'J’s Clinic'])(
  'writes the name %s',
  (name) => {
    expect(capitalizeFirstLetter(name.toUpperCase())).toBe(name);
  },
);

it('joins the non-empty parts', () => {
  expect(combineStrings([0, null, ' x ', '', undefined, {}])).toBe('0 x');
  expect(combineStrings(['a', 'b'], ', ')).toBe('a, b');
  expect(combineStrings(undefined)).toBe('');
});
