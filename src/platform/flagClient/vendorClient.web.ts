import { createClient, type LDContext } from '@launchdarkly/js-client-sdk';

import { buildConfiguration } from '@platform/configuration';

import { clientOptions } from './options';
import type { FlagContext, VendorClient } from './types';

export async function startVendorClient(context: FlagContext): Promise<VendorClient> {
  const client = createClient(buildConfiguration.LAUNCH_DARKLY_API_KEY, context as LDContext, {
    ...clientOptions,
    fetchGoals: false,
    streaming: false,
  });
  /** The browser notes each failed attempt in its console: none is made to a service that never answered. */
  const listenWhenReached = (isReached: boolean) => {
    if (isReached) client.setStreaming(true);
  };
  listenWhenReached((await client.start()).status === 'complete');
  return {
    boolVariation: (name, defaultValue) => client.boolVariation(name, defaultValue),
    identify: async (next) =>
      listenWhenReached((await client.identify(next as LDContext)).status === 'completed'),
    onChange: (listener) => client.on('change', listener),
  };
}
