import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { trackPermissionRequestEvent } from '@core/analytics/analytics';
import { showAlert } from '@platform/alerts';
import { openSettings } from '@platform/links';
import { requestCameraAccess } from '@platform/permissions';

import { useWithCameraAccess } from './useWithCameraAccess';

jest.mock('@core/analytics/analytics', () => ({
  ANALYTICS_PERMISSION_NAME: { CAMERA: 'camera' },
  trackPermissionRequestEvent: jest.fn(),
}));
jest.mock('@platform/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@platform/links', () => ({ openSettings: jest.fn() }));
jest.mock('@platform/permissions', () => ({ requestCameraAccess: jest.fn() }));

const takePhoto = jest.fn();

const tryToTakePhoto = async (isAllowed: boolean) => {
  jest.mocked(requestCameraAccess).mockResolvedValueOnce(isAllowed);
  const { result } = await renderHook(() => useWithCameraAccess());
  jest.useFakeTimers();
  await act(() => result.current(takePhoto)());
};

afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

it('runs the action after the permission prompt closes', async () => {
  await tryToTakePhoto(true);
  expect(takePhoto).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(takePhoto).toHaveBeenCalledTimes(1);
  expect(trackPermissionRequestEvent).toHaveBeenCalledWith('camera', true);
});

it('runs the action at once in a browser', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'web');
  await tryToTakePhoto(true);
  expect(takePhoto).toHaveBeenCalledTimes(1);
  platform.restore();
});

it.each([
  [
    'ios',
    'To allow access, go to Settings > Privacy > Camera on your device. The app will then close, and your message won’t be saved.',
  ],
  ['android', 'To allow access, go to Settings on your device.'],
] as const)('offers to open Settings when permission is denied on %s', async (system, explanation) => {
  const platform = jest.replaceProperty(Platform, 'OS', system);
  await tryToTakePhoto(false);
  platform.restore();
  jest.runAllTimers();
  expect(takePhoto).not.toHaveBeenCalled();
  expect(trackPermissionRequestEvent).toHaveBeenCalledWith('camera', false);

  const [{ title, message, buttons }] = jest.mocked(showAlert).mock.lastCall ?? [{ title: '' }];
  expect([title, message]).toEqual(['Camera Access Denied', explanation]);
  buttons?.find(({ text }) => text === 'Settings')?.onPress?.();
  expect(openSettings).toHaveBeenCalledTimes(1);
});
