import type { ExpoConfig } from 'expo/config';

import { buildConfiguration } from './config/build.ts';
import { embeddedFonts } from './config/fonts.ts';
import { withComponentName, withOpenableSchemes } from './config/nativeProjects.ts';
import { openableSchemes } from './config/openableSchemes.ts';
import { english, spanish } from './config/permissionTexts.ts';

const name = 'Quillon';
const icons = './src/assets/icons';

/** The native projects, the browser build and the bundles all start from this one description. */
export default (): ExpoConfig => {
  const configuration = buildConfiguration(process.env);
  const region = configuration.CORP_STATE.toLowerCase();
  const packageId = `com.velorin.${region}.oskel`;

  const config: ExpoConfig = {
    name,
    slug: 'quillon',
    version: '1.0.0',
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    icon: `${icons}/application.png`,
    scheme: `velorin${region}oskel`,
    platforms: ['ios', 'android', 'web'],
    locales: { en: { ios: english }, es: { ios: spanish } },
    ios: {
      bundleIdentifier: packageId,
      supportsTablet: true,
      config: { usesNonExemptEncryption: false },
      infoPlist: { LSApplicationQueriesSchemes: openableSchemes },
    },
    android: {
      package: packageId,
      // Downloaded documents are the member's own; none of them goes to a backup.
      allowBackup: false,
      adaptiveIcon: { foregroundImage: `${icons}/mark.png`, backgroundColor: '#ffffff' },
    },
    web: { bundler: 'metro', output: 'single', favicon: `${icons}/application.png` },
    plugins: [
      ['expo-font', embeddedFonts],
      [
        'expo-splash-screen',
        {
          image: `${icons}/mark.png`,
          backgroundColor: '#f9f9f9',
          dark: { image: `${icons}/mark.png`, backgroundColor: '#000000' },
        },
      ],
      [
        'expo-image-picker',
        {
          cameraPermission: english.NSCameraUsageDescription,
          photosPermission: english.NSPhotoLibraryUsageDescription,
          microphonePermission: false,
        },
      ],
      [
        'expo-location',
        {
          locationWhenInUsePermission: english.NSLocationWhenInUseUsageDescription,
          locationAlwaysAndWhenInUsePermission: false,
          locationAlwaysPermission: false,
          locationFullAccuracyPermission: false,
          motionUsagePermission: false,
        },
      ],
    ],
    extra: { configuration },
  };
  return withOpenableSchemes(withComponentName(config, name), openableSchemes);
};
