import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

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

  // Changing tabs quickly must not cancel the running request, but a lost one has to be repeated.
  await identify(member);
  expect(client.identify).toHaveBeenCalledTimes(1);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  await identify(member);
  expect(client.identify).toHaveBeenCalledTimes(2);

  listener.mockClear();
  change();
  stop();
  change();
  expect(listener).toHaveBeenCalledTimes(1);
});

it('requests the flags of a member although an earlier request got no response', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const open = jest.fn();
  const request = { open, setRequestHeader: jest.fn(), send: jest.fn(), abort: jest.fn() };
  Object.assign(global, { XMLHttpRequest: jest.fn(() => request) });
  Object.assign(AppState, { currentState: 'active' });

  const client: VendorClient = await jest.requireActual('./vendorClient').startVendorClient(device);
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
  await client.identify(member);
  await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  jest.useRealTimers();
});
