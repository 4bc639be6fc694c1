import { initialState } from '@core/store/baseSlice';
import type { AnalyticsUserContext } from '@core/store/contextSelectors';
import type { CoreState } from '@core/store/coreState';
import { setStoreRef } from '@core/store/storeRef';
import { sendEvent } from '@platform/analyticsClient';
import { reportError } from '@platform/monitoringClient';

import * as analytics from './analytics';

jest.mock('@platform/analyticsClient');
jest.mock('@platform/monitoringClient');

const rosa: AnalyticsUserContext = {
  mid: '7',
  accountNumber: '12',
  lineOfBusiness: 'Group',
  subLineOfBusiness: 'Retail',
  planType: '',
  corpEnterpriseCode: 'QV1',
  planState: 'QV1',
};

const holdBase = (base: Partial<CoreState['base']>) => {
  const state = { base: { ...initialState, ...base } } as CoreState;
  setStoreRef({ getState: () => state, dispatch: (action) => action });
};

interface Analytics extends Record<string, object> {
  customDimensions: Record<'eVars' | 'props', Record<string, string>>;
}

/** The analytics payload of the latest event. */
const lastSent = (): Analytics => {
  const { xdmData } = jest.mocked(sendEvent).mock.lastCall?.[0] ?? {};
  return (xdmData as { _experience: { analytics: Analytics } })._experience.analytics;
};
const variables = () => lastSent().customDimensions.eVars;

beforeEach(() => {
  jest.clearAllMocks();
  holdBase({ appLanguage: 'es', ecid: '42' });
});

it('describes the visitor, and lets an event replace a default', () => {
  analytics.trackEvent({ type: 8, name: 'Click to Call', vars: { eVar2: 'Other', eVar57: 0, eVar58: null } });
  expect(lastSent()).toEqual({
    customDimensions: {
      eVars: {
        eVar2: 'Other',
        eVar4: 'OSKEL',
        eVar19: 'NotLoggedIn',
        eVar23: 'false',
        eVar25: 'es',
        eVar29: 'HardCoded Launch Version',
        eVar34: '42',
        eVar57: '0',
        eVar79: 'NotLoggedIn',
        eVar81: 'NotLoggedIn',
        eVar82: 'NotLoggedIn',
        eVar93: 'NotLoggedIn',
        eVar116: 'NotLoggedIn',
      },
      props: { prop2: 'Click to Call', prop4: 'OSKEL', prop5: 'es', prop22: 'false' },
    },
    event1to100: { event8: { value: 1 } },
  });
});

it.each([
  [100, 'event1to100'],
  [101, 'event101to200'],
  [200, 'event101to200'],
  [201, 'event201to300'],
])('counts an event of type %s in %s', (type, group) => {
  analytics.trackEvent({ type, name: 'Any' });
  expect(lastSent()[group]).toEqual({ [`event${type}`]: { value: 1 } });
});

it('includes the member from sign-in through the sign-out event, but not afterwards', () => {
  const who = () => [variables().eVar2, variables().eVar23, variables().eVar19, variables().eVar82];
  analytics.onLogin(rosa);
  expect(who()).toEqual(['Login', 'true', '7', '']);
  analytics.onLogout(rosa);
  expect(who()).toEqual(['Logout', 'false', '7', '']);
  analytics.trackScreenView('Login', 'Home');
  expect(who()).toEqual(['Login', 'false', 'NotLoggedIn', 'NotLoggedIn']);
});

it('maps a screen to its page on the member site', () => {
  analytics.trackScreenView('CoverageDetail', 'Unlisted');
  expect(lastSent().customDimensions.props).toMatchObject({
    prop2: 'myportavia.velorin:coverage:medical',
    prop6: 'myportavia.velorin:coverage',
    prop11: 'Unknown',
  });
  expect(variables().eVar9).toMatch(/^https:.*\/coverage\/medical$/);

  analytics.trackScreenView('Unlisted', 'PharmacyReminders');
  expect(lastSent().customDimensions.props).toEqual({
    prop2: 'Unlisted',
    prop4: 'OSKEL',
    prop5: 'es',
    prop11: 'reminders',
    prop22: 'false',
  });
});

const here = { latitude: 41.5, longitude: -87.25 };

it.each([
  [{ cityState: 'Chicago, IL', zipCode: '60601' }, false, 'city and state', 'Chicago, IL'],
  [{ zipCode: '60601', ...here }, true, 'zip code', '60601'],
  [here, true, 'current location', '41.5-87.25'],
  [here, false, 'coordinates', '41.5, -87.25'],
  [{ latitude: 0, longitude: 5 }, false, '', ''],
])('reports the pharmacy search location: %j', (location, showCurrentLocation, category, value) => {
  analytics.trackPharmacySearchEvent(location, { showCurrentLocation });
  expect(variables()).toMatchObject({ eVar57: value, eVar119: '1', eVar146: category });
});

it.each([
  ['60601', false, 'zip code'],
  ['', false, 'zip code'],
  ['60601-1234', false, ''],
  ['latitude=1&longitude=2', true, 'coordinates'],
  ['latitude=1&longitude=2', false, 'current location'],
])('reports the provider search location: %s', (location, isMapArea, category) => {
  analytics.trackProviderSearchEvent(location, 0, isMapArea);
  expect(variables()).toMatchObject({ eVar119: '0', eVar146: category });
});

it('strips the URL query string from error events', () => {
  analytics.trackErrorEvent(new Error('https://api.example/drugs?name=secret failed'));
  expect(variables().eVar54).toBe('https://api.example/drugs failed');
});

it('reports a failure to send an event without throwing', () => {
  jest.mocked(sendEvent).mockImplementationOnce(() => {
    throw new TypeError('no client');
  });
  analytics.trackDownloadEvent('claim-eob', 'pdf');
  expect(reportError).toHaveBeenCalledWith('{"name":"TypeError","message":"no client"}', -1);
});
