import { Platform } from 'react-native';

import { trackEvent } from '@core/analytics/trackEvent';
import { canOpen, open } from '@platform/links';

import { makePhoneCall, openExternalApp, openNativeMapForDirections } from './deviceLinks';

jest.mock('@core/analytics/trackEvent');
jest.mock('@platform/links', () => ({
  ...jest.requireActual('@platform/links'),
  canOpen: jest.fn(async () => true),
  open: jest.fn(async () => true),
}));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['https://www.velorin-qv.example', { result: true }],
  ['ITMS-apps://apps.example/app', { result: true }],
  ['', { error: 'no-url' }],
  ['javascript:alert(1)', { error: 'not-supported' }],
  ['file:///etc/passwd', { error: 'not-supported' }],
  ['/claims', { error: 'not-supported' }],
])('opens "%s" only if its scheme is allowed', async (url, result) => {
  expect(await openExternalApp(url)).toEqual(result);
  expect(open).toHaveBeenCalledTimes('result' in result ? 1 : 0);
});

it('returns the error instead of throwing', async () => {
  const failure = new Error('no browser');
  jest.mocked(open).mockRejectedValueOnce(failure);
  expect(await openExternalApp('https://a.example')).toEqual({ error: failure });
  jest.mocked(canOpen).mockResolvedValueOnce(false);
  expect(await openExternalApp('https://a.example')).toEqual({ error: 'not-supported' });
});

it.each([
  ['1-(312) 555 0123', 'telprompt://13125550123'],
  ['312-555-0123 ext. 45', 'telprompt://3125550123'],
  ['312-555-0123x45', 'telprompt://3125550123'],
  ['312-555-0123,,45#', 'telprompt://3125550123'],
])('dials %s without its extension', async (number, url) => {
  await makePhoneCall(number);
  expect(open).toHaveBeenCalledWith(url);
  expect(trackEvent).not.toHaveBeenCalled();
});

it('tracks a call even when no app can handle it', async () => {
  jest.mocked(canOpen).mockResolvedValueOnce(false);
  expect(await makePhoneCall('711', 'partner')).toEqual({ error: 'not-supported' });
  expect(trackEvent).toHaveBeenCalledWith({ type: 8, name: 'Click to Call', vars: { eVar134: 'partner' } });
  expect(await makePhoneCall('')).toEqual({ error: 'missing-data' });
});

it('opens directions in the maps app', async () => {
  await openNativeMapForDirections('1 Main St & 2nd', { analyticsDirectionVar: 'provider' });
  expect(open).toHaveBeenCalledWith('maps://0,0?daddr=1%20Main%20St%20%26%202nd');
  expect(trackEvent).toHaveBeenCalledWith(
    expect.objectContaining({ type: 126, vars: { eVar143: 'provider' } }),
  );
});

it("uses Android's URLs for calls and directions", async () => {
  jest
    .spyOn(Platform, 'select')
    .mockImplementation((values) => ('default' in values ? values.default : undefined));
  await makePhoneCall('312-555-0123');
  await openNativeMapForDirections('1 Main St');
  expect(jest.mocked(open).mock.calls).toEqual([
    ['tel://3125550123'],
    ['geo://0,0?q=1%20Main%20St&dir_action=navigate'],
  ]);
});
