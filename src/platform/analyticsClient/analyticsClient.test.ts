import { NativeModules } from 'react-native';

import { getExperienceCloudId, sendEvent } from '.';

jest.mock('@platform/configuration', () => ({ configuration: { ADOBE_APP_ID: 'app-1' } }));

it('initializes the native SDK once, then sends events in order', async () => {
  const calls: unknown[] = [];
  const record = async (call: unknown) => (calls.push(call), []);
  Object.assign(NativeModules, {
    AEPCore: { initialize: record },
    AEPEdge: { sendEvent: record },
    AEPEdgeIdentity: { getExperienceCloudId: async () => '42' },
  });

  sendEvent({ xdmData: { order: 1 } });
  sendEvent({ xdmData: { order: 2 } });
  await expect(getExperienceCloudId()).resolves.toBe('42');
  expect(calls).toMatchObject([{ appId: 'app-1' }, { xdmData: { order: 1 } }, { xdmData: { order: 2 } }]);
});
