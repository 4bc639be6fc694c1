import {
  AutoEnvAttributes,
  ReactNativeLDClient,
  type LDContext,
} from '@launchdarkly/react-native-client-sdk';

import { buildConfiguration } from '@platform/configuration';

import { clientOptions } from './options';
import type { FlagContext, VendorClient } from './types';

export async function startVendorClient(context: FlagContext): Promise<VendorClient> {
  const client = new ReactNativeLDClient(
    buildConfiguration.LAUNCH_DARKLY_API_KEY,
    AutoEnvAttributes.Disabled,
    clientOptions,
  );
  const identify = (next: FlagContext) => client.identify(next as LDContext);
  // If the request fails, flags use their defaults and the client keeps retrying.
  await identify(context).catch(() => undefined);
  return {
    boolVariation: (name, defaultValue) => client.boolVariation(name, defaultValue),
    identify,
    onChange: (listener) => client.on('change', listener),
  };
}
