import type { FlagContext, VendorClient } from './types';
import { startVendorClient } from './vendorClient';

import { identify, onFlagsChange, prepareFlags, readFlag } from '.';

jest.unmock('@platform/flagClient');
jest.mock('./vendorClient', () => ({ startVendorClient: jest.fn() }));

const device: FlagContext = { kind: 'device', key: 'd' };
const member: FlagContext = { kind: 'multi', user: { key: '7' } };

it('loads once, identifies a member who signed in while loading, and notifies listeners', async () => {
  const flags = new Set(['show-pharmacy-tab']);
  let change = () => undefined as void;
  const client: VendorClient = {
    boolVariation: (name, defaultValue) => flags.has(name) || defaultValue,
    identify: jest.fn(async () => undefined),
    onChange: (listener) => (change = listener),
  };
  jest
    .mocked(startVendorClient)
    .mockRejectedValueOnce(new Error('offline'))
    .mockImplementation(async () => {
      await identify(member);
      return client;
    });

  await identify(device);
  await expect(prepareFlags()).rejects.toThrow('offline');
  expect(readFlag('show-pharmacy-tab')).toBe(false);

  const listener = jest.fn();
  const stop = onFlagsChange(listener);
  await prepareFlags();
  expect(jest.mocked(startVendorClient).mock.calls).toEqual([[device], [device]]);
  expect(client.identify).toHaveBeenCalledWith(member);
  expect(readFlag('show-pharmacy-tab')).toBe(true);

  listener.mockClear();
  change();
  stop();
  change();
  expect(listener).toHaveBeenCalledTimes(1);
});
