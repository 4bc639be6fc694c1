import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { checkLocationAccess, requestLocationAccess } from '.';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

it.each([
  [{ granted: true, canAskAgain: true }, 'granted'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])('maps the location permission %j to "%s"', async (response, status) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValueOnce(response as never);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValueOnce(response as never);
  expect([await checkLocationAccess(), await requestLocationAccess()]).toEqual([status, status]);
});
