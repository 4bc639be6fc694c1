import Constants from 'expo-constants';

import type { BuildConfiguration } from '../../../config/build';

/**
 * A native build embeds its configuration. `npm run dev` sends its own with the bundle, so that a phone can use
 * another server without a new native build.
 */
export const configuration: BuildConfiguration = {
  ...Constants.expoConfig?.extra?.configuration,
  ...JSON.parse(process.env.EXPO_PUBLIC_CONFIGURATION ?? '{}'),
};
