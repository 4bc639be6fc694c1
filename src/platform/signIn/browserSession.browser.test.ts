/** @jest-environment jsdom */
import { registerTexts } from '@resources/i18n';
import { sessionTexts } from '@resources/translations/screens/session';

import { showAlert } from '../alerts';

import { openBrowserSession } from './browserSession.web';
import { useSignInWindow } from './signInWindow';

jest.mock('../alerts', () => ({ showAlert: jest.fn() }));

registerTexts({ screens: sessionTexts });

const signInUrl = 'https://sign-in.example/authorize?state=mine';
const callbackUrl = (state: string) => `https://app.example/nembra_auth/callback?code=1&state=${state}`;

const channel = { onmessage: (_: { data: string }) => {}, close: jest.fn() };
Object.assign(globalThis, { BroadcastChannel: jest.fn(() => channel) });

const makePopup = () => ({
  closed: false,
  focus: jest.fn(),
  close: jest.fn(),
  location: { replace: jest.fn() },
});
const open = jest.spyOn(window, 'open');
const opens = (popup: ReturnType<typeof makePopup> | null) =>
  open.mockReturnValueOnce(popup as unknown as Window | null);

beforeEach(() => {
  jest.clearAllMocks();
  useSignInWindow.setState({}, true);
});

it('resolves with the response to this request, not to another tab’s', async () => {
  const popup = makePopup();
  opens(popup);
  const visit = openBrowserSession().visit(signInUrl, 'mine');
  expect(popup.location.replace).toHaveBeenCalledWith(signInUrl);
  channel.onmessage({ data: callbackUrl('another-tab') });
  expect(useSignInWindow.getState().show).toBeDefined();
  channel.onmessage({ data: callbackUrl('mine') });
  await expect(visit).resolves.toBe(callbackUrl('mine'));
  expect(useSignInWindow.getState()).toEqual({});
});

it('brings an open popup to the front, and opens the same request again if it seems closed', async () => {
  const [popup, next] = [makePopup(), makePopup()];
  opens(popup);
  const visit = openBrowserSession().visit(signInUrl, 'mine');
  const { show } = useSignInWindow.getState();
  popup.focus.mockClear();
  show?.();
  expect(open).toHaveBeenCalledTimes(1);
  expect(popup.focus).toHaveBeenCalledTimes(1);

  popup.closed = true;
  opens(next);
  show?.();
  expect(open).toHaveBeenLastCalledWith(signInUrl, 'sign-in', expect.any(String));
  channel.onmessage({ data: callbackUrl('mine') });
  await expect(visit).resolves.toBe(callbackUrl('mine'));
});

it('reports a blocked popup, also when the pages are opened again', () => {
  opens(null);
  expect(openBrowserSession).toThrow('blocked');
  opens({ ...makePopup(), closed: true });
  void openBrowserSession().visit(signInUrl, 'mine');
  opens(null);
  useSignInWindow.getState().show?.();
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('rejects when the sign-in is cancelled', async () => {
  opens(makePopup());
  const visit = openBrowserSession().visit(signInUrl, 'mine');
  useSignInWindow.getState().cancel?.();
  await expect(visit).rejects.toThrow('cancelled');
  expect(useSignInWindow.getState()).toEqual({});
});
