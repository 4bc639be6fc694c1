import type { ExpoConfig } from 'expo/config';

import { buildConfiguration } from './config/build.ts';
import { embeddedFonts } from './config/fonts.ts';

/** The native projects, the browser build and the bundles all start from this one description. */
export default (): ExpoConfig => {
  const configuration = buildConfiguration(process.env);
  const region = configuration.CORP_STATE.toLowerCase();
  const packageId = `com.velorin.${region}.oskel`;

  return {
    name: 'Quillon',
    slug: 'quillon',
    version: '1.0.0',
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    scheme: `velorin${region}oskel`,
    platforms: ['ios', 'android', 'web'],
    ios: { bundleIdentifier: packageId, supportsTablet: true },
    android: { package: packageId },
    web: { bundler: 'metro', output: 'single' },
    plugins: [['expo-font', embeddedFonts]],
    extra: { configuration },
  };
};
