import { createClient, type LDContext } from '@launchdarkly/js-client-sdk';

import { configuration } from '@platform/configuration';

import { clientOptions } from './options';
import type { FlagContext, VendorClient } from './types';

export async function startVendorClient(context: FlagContext): Promise<VendorClient> {
  const client = createClient(configuration.LAUNCH_DARKLY_API_KEY, context as LDContext, {
    ...clientOptions,
    fetchGoals: false,
    streaming: false,
  });
  /** Browsers log every failed connection, so only start streaming once the service has responded. */
  const streamIfConnected = (isConnected: boolean) => {
    if (isConnected) client.setStreaming(true);
  };
  streamIfConnected((await client.start()).status === 'complete');
  return {
    boolVariation: (name, defaultValue) => client.boolVariation(name, defaultValue),
    identify: async (next) =>
      streamIfConnected((await client.identify(next as LDContext)).status === 'completed'),
    onChange: (listener) => client.on('change', listener),
  };
}
