import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { AppState, Platform } from 'react-native';

import * as browser from './index.web';

import { checkLocationAccess, requestLocationAccess } from '.';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

it('ends if the browser finds no position after the member has allowed access', async () => {
  const getCurrentPosition: Geolocation['getCurrentPosition'] = (_, fail, options) =>
    options?.timeout && fail?.({ code: 3, PERMISSION_DENIED: 1 } as GeolocationPositionError);
  Object.assign(navigator, { geolocation: { getCurrentPosition } });
  expect(await browser.requestLocationAccess()).toBe('granted');
});

it.each([
  // response, state in browsers → status, what a check gives on Android
  [{ granted: true, canAskAgain: true }, 'granted', 'granted', 'granted'],
  [{ granted: false, canAskAgain: true }, 'prompt', 'denied', 'denied'],
  [{ granted: false, canAskAgain: false }, 'denied', 'blocked', 'denied'],
])('maps the location permission %j, in browsers "%s", to "%s"', async (response, state, status, check) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(response as never);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue(response as never);
  expect([await checkLocationAccess(), await requestLocationAccess()]).toEqual([status, status]);

  const system = jest.replaceProperty(Platform, 'OS', 'android');
  expect([await checkLocationAccess(), await requestLocationAccess()]).toEqual([check, status]);
  system.restore();

  Object.assign(navigator, { geolocation: {}, permissions: { query: async () => ({ state }) } });
  expect(await browser.checkLocationAccess()).toBe(status);
});

describe('when the app is active again', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    ['the response to the prompt', { granted: true }, 'granted'],
    ['the status if the prompt was closed by locking the phone', undefined, 'denied'],
  ])('a request settles with %s', async (_, response, status) => {
    const remove = jest.fn();
    const listen = jest.mocked(AppState.addEventListener).mockReturnValue({ remove } as never);
    let respond: (response: never) => void = jest.fn();
    jest
      .mocked(requestForegroundPermissionsAsync)
      .mockReturnValue(new Promise((resolve) => (respond = resolve)));
    jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ canAskAgain: true } as never);

    const request = requestLocationAccess();
    listen.mock.lastCall?.[1]('inactive');
    listen.mock.lastCall?.[1]('active');
    await jest.advanceTimersByTimeAsync(900);
    if (response) respond(response as never);
    await jest.advanceTimersByTimeAsync(100);
    expect(await request).toBe(status);
    expect(remove).toHaveBeenCalled();
  });
});
