import {
  AutoEnvAttributes,
  ReactNativeLDClient,
  type LDContext,
} from '@launchdarkly/react-native-client-sdk';

import { configuration } from '@platform/configuration';

import { clientOptions } from './options';
import type { FlagContext, VendorClient } from './types';

export async function startVendorClient(context: FlagContext): Promise<VendorClient> {
  const client = new ReactNativeLDClient(
    configuration.LAUNCH_DARKLY_API_KEY,
    AutoEnvAttributes.Disabled,
    clientOptions,
  );
  // The client identifies one context at a time, and its requests have no time limit. With flags to start from, it
  // doesn't wait for the response, so a lost request can't hold up later ones.
  const identify = (next: FlagContext) =>
    client.identify(next as LDContext, { bootstrap: client.allFlags() });
  await identify(context);
  return {
    boolVariation: (name, defaultValue) => client.boolVariation(name, defaultValue),
    identify,
    onChange: (listener) => client.on('change', listener),
  };
}
