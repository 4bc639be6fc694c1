import { openAuthSessionAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

import { createSandbox } from '@sandbox/app';

import { openBrowserSession } from './browserSession';
import type { BrowserSession } from './types';

import { authorize, type SignInSettings } from '.';

jest.mock('./browserSession', () => ({
  redirectUrl: 'velorinqvoskel://com.velorin.qv.oskel/nembra_auth/callback',
  openBrowserSession: jest.fn(),
}));
jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

const origin = 'http://localhost:8787';

const settings: SignInSettings = {
  authorizationEndpoint: `${origin}/oauth/authorize?tenant=members`,
  tokenEndpoint: `${origin}/oauth/token`,
  clientId: 'oskel-local',
  scopes: ['openid', 'profile'],
  additionalParameters: { locale: 'qv', prompt: 'login' },
  usesNonce: true,
  allowsPlainHttp: true,
};

const sandbox = createSandbox();
const close = jest.fn();

/** Submits the sign-in page as the given member; an empty name cancels. */
const signInAs = (member: string) => async (url: string) => {
  const page = await (await sandbox.fetch(new Request(url))).text();
  const request = /name="request" value="([^"]+)"/.exec(page)?.[1] ?? '';
  const body = new URLSearchParams({ request, member });
  const response = await sandbox.fetch(new Request(`${origin}/oauth/authorize`, { method: 'POST', body }));
  return response.headers.get('Location') ?? '';
};

const phone = jest
  .requireActual<{ openBrowserSession: () => BrowserSession }>('./browserSession')
  .openBrowserSession();

const browse = (visit: (url: string) => Promise<string>) =>
  jest.mocked(openBrowserSession).mockReturnValue({ visit, close });

beforeEach(() => {
  jest.clearAllMocks();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((input, init) => sandbox.fetch(new Request(input, init)));
});

it('exchanges the authorization code for tokens', async () => {
  jest
    .mocked(openAuthSessionAsync)
    .mockImplementationOnce(async (url) => ({ type: 'success', url: await signInAs('elena')(url) }));
  browse((url) => phone.visit(url, ''));
  const tokens = await authorize(settings);
  expect(jest.mocked(openAuthSessionAsync).mock.lastCall?.[2]).toEqual({ preferEphemeralSession: true });
  expect(tokens).toMatchObject({
    accessToken: expect.stringMatching(/./),
    refreshToken: expect.stringMatching(/./),
    idToken: expect.stringMatching(/^[\w-]+\.[\w-]+\.[\w-]+$/),
    scopes: ['openid', 'profile'],
    tokenType: 'Bearer',
  });
  expect(new Date(tokens.accessTokenExpirationDate).getTime()).toBeGreaterThan(Date.now());
  expect(close).toHaveBeenCalledTimes(1);
});

it.each([
  ['the member cancels on the page', signInAs(''), 'The member cancelled the sign-in.'],
  [
    'the member closes the browser',
    () => Promise.reject(new Error('The sign-in was cancelled.')),
    'The sign-in was cancelled.',
  ],
  [
    'the response has a different state',
    async (url: string) => (await signInAs('elena')(url)).replace(/state=[^&]+/, 'state=somebody-elses'),
    'The response belongs to another sign-in.',
  ],
  [
    'the ID token was issued for another request',
    async (url: string) => signInAs('elena')(url.replace(/nonce=[^&]+/, 'nonce=somebody-elses')),
    'The ID token belongs to another sign-in.',
  ],
])('fails when %s', async (_, visit, message) => {
  browse(visit);
  await expect(authorize(settings)).rejects.toThrow(message);
  expect(close).toHaveBeenCalledTimes(1);
});

it.each(['error', 'drop', 'empty', 'html', 'noFields', 'nulls', 'wrongTypes'] as const)(
  'fails when the token endpoint responds with "%s", and succeeds on the next try',
  async (response) => {
    browse(signInAs('elena'));
    sandbox.control.behave({ path: '/oauth/token', response, times: 1 });
    await expect(authorize(settings)).rejects.toThrow();
    await expect(authorize(settings)).resolves.toMatchObject({ tokenType: 'Bearer' });
  },
);

it('rejects a plain HTTP endpoint without opening the browser', async () => {
  await expect(authorize({ ...settings, allowsPlainHttp: false })).rejects.toThrow('no secure URL');
  expect(openBrowserSession).not.toHaveBeenCalled();
});

it('accepts the response of sign-in pages that Android kept open after an earlier attempt', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let openPage = '';
  browse(async (url) => {
    openPage = url;
    throw new Error('The sign-in was cancelled.');
  });
  await expect(authorize(settings)).rejects.toThrow('cancelled');
  browse(() => signInAs('elena')(openPage));
  await expect(authorize(settings)).resolves.toMatchObject({ tokenType: 'Bearer' });
});
