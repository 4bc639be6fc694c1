import { quillonSsoTokenSelector } from './userSelectors';
import { initialState } from './userSlice';

const encode = (text: string) => Buffer.from(text).toString('base64url');

it.each([
  ['the claim of the ID token', `header.${encode('{"quillonSsoTokenClaim":"s-1"}')}.signature`, 's-1'],
  ['nothing without the claim', `header.${encode('{}')}.signature`, ''],
  ['nothing for a token that can’t be read', 'header.%%.signature', ''],
  ['nothing when signed out', '', ''],
])('selects the SSO token given %s', (_, idToken, expected) => {
  const user = { ...initialState, tokens: { ...initialState.tokens, idToken } };
  expect(quillonSsoTokenSelector({ user })).toBe(expected);
});
