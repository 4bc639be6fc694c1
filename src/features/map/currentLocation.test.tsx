import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { trackPermissionRequestEvent } from '@core/analytics/analytics';
import { logOutSuccess } from '@core/store/userSlice';
import { checkLocationAccess, requestLocationAccess } from '@platform/permissions';
import { readPosition } from '@platform/position';
import { startSandboxSession } from '@testing/sandboxSession';

import { LocationSearchInput, useCurrentLocation } from './public';

jest.mock('@platform/permissions');
jest.mock('@platform/position');
jest.mock('@core/analytics/analytics');

const here = { latitude: 41, longitude: -93 };
const failure = new Error('No service');
const settle = <Value,>(value: Value | Error) =>
  value instanceof Error ? Promise.reject(value) : Promise.resolve(value);

async function start() {
  const session = await startSandboxSession('elena');
  const { result } = await renderHook(useCurrentLocation, { wrapper: session.wrapper });
  return { ...session, result };
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

it.each([
  // system, check, request, position → access, coordinates, iOS prompt
  ['ios', 'denied', 'granted', here, 'granted', here, true],
  ['ios', 'denied', 'blocked', here, 'blocked', null, true],
  ['android', 'denied', 'blocked', here, 'blocked', null, false],
  ['ios', 'blocked', 'granted', here, 'blocked', null, false],
  ['ios', 'limited', 'blocked', here, 'limited', here, false],
  ['ios', 'granted', 'blocked', failure, 'granted', null, false],
  ['ios', 'granted', 'blocked', { latitude: 41, longitude: 0 }, 'granted', null, false],
  ['android', failure, 'granted', here, 'unavailable', null, false],
] as const)(
  '%s: check %s, request %s, position %j',
  async (os, check, request, position, access, coordinates, prompted) => {
    const { result, store } = await start();
    jest.replaceProperty(Platform, 'OS', os);
    jest.mocked(checkLocationAccess).mockImplementation(() => settle(check));
    jest.mocked(requestLocationAccess).mockResolvedValue(request);
    jest.mocked(readPosition).mockImplementation(() => settle(position));

    expect(await act(() => result.current.getCurrentLocation())).toEqual({
      coordinates,
      iosRequestedPermission: prompted,
      locationUnavailable: coordinates ? undefined : true,
    });
    expect(store.getState().location.permission.accessStatus).toBe(access);
    expect(result.current.coordinates).toEqual(coordinates);
    expect(jest.mocked(trackPermissionRequestEvent).mock.calls).toEqual([['location', coordinates !== null]]);
  },
);

it('does not keep a position that arrives after sign-out', async () => {
  const { result, store } = await start();
  jest.mocked(checkLocationAccess).mockResolvedValue('granted');
  jest.mocked(readPosition).mockImplementation(async () => {
    store.dispatch(logOutSuccess());
    return here;
  });
  await act(() => result.current.getCurrentLocation());
  expect(store.getState().location.currentLocation.coordinates).toBeNull();
});

it('lets the member type over "Current Location"', async () => {
  await render(<LocationSearchInput value="" isUsingCurrentLocation onChange={jest.fn()} />);
  await fireEvent(screen.getByDisplayValue('Current Location'), 'focus');
  expect(screen.getByTestId('location-search-input').props).toMatchObject({ value: '', editable: true });
});
