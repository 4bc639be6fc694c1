import { readFileSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import { buildConfiguration } from './config/build.ts';
import { embeddedFonts, fontLicense } from './config/fonts.ts';
import {
  configurationFile,
  withAnalyticsPods,
  withCleartextTraffic,
  withComponentName,
  withConfigurationFile,
  withFontLicense,
  withOpenableSchemes,
  withoutUrlCache,
  withReleaseSourceMap,
} from './config/nativeProjects.ts';
import { openableSchemes } from './config/openableSchemes.ts';
import { english, spanish } from './config/permissionTexts.ts';
import { assertBuildable } from './config/release.ts';

const name = 'Quillon';
const icons = './src/assets/icons';

/**
 * Xcode and Gradle run Expo's getAppConfig.js, which evaluates this file again to embed the result in the app. They may
 * lack the environment that `prebuild` had, so the settings come from the file that it saved in the native project.
 */
function environment(): Record<string, string | undefined> {
  const [, script, , , platform] = process.argv;
  if (!script?.endsWith('getAppConfig.js')) return process.env;
  return JSON.parse(readFileSync(`${platform}/${configurationFile}`, 'utf8'));
}

/** The single config for the native projects, the web build and the bundles. */
export default (): ExpoConfig => {
  const settings = environment();
  assertBuildable(settings);
  const configuration = buildConfiguration(settings);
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
      infoPlist: { ...english, LSApplicationQueriesSchemes: openableSchemes },
    },
    android: {
      package: packageId,
      // Keeps the member's downloaded documents out of device backups.
      allowBackup: false,
      // "Display over other apps", which Expo's template declares.
      blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
      adaptiveIcon: { foregroundImage: `${icons}/mark.png`, backgroundColor: '#ffffff' },
    },
    web: { bundler: 'metro', output: 'single', favicon: `${icons}/application.png` },
    plugins: [
      ['expo-font', embeddedFonts],
      ['react-native-maps', { androidGoogleMapsApiKey: configuration.MAP_ANDROID_API_KEY }],
      [
        'expo-splash-screen',
        {
          image: `${icons}/mark.png`,
          backgroundColor: '#f9f9f9',
          dark: { image: `${icons}/mark.png`, backgroundColor: '#000000' },
        },
      ],
      ['expo-image-picker', { microphonePermission: false }],
      // On phones in Arabic or Hebrew, Android would mirror the layout, but not the scroll positions of carousels.
      ['expo-localization', { supportsRTL: false }],
      [
        'expo-location',
        {
          locationAlwaysAndWhenInUsePermission: false,
          locationAlwaysPermission: false,
          locationFullAccuracyPermission: false,
          motionUsagePermission: false,
        },
      ],
    ],
    // Without this, any module that two lazy areas share lands in a chunk that is loaded at start-up.
    experiments: { chunking: { mode: 'granular' } },
    extra: { configuration },
  };
  let complete = withComponentName(config, name);
  complete = withOpenableSchemes(complete, openableSchemes);
  complete = withReleaseSourceMap(complete);
  complete = withFontLicense(complete, fontLicense);
  complete = withConfigurationFile(complete, configuration);
  complete = withoutUrlCache(complete);
  if (configuration.API_BASE_URL.startsWith('http:')) complete = withCleartextTraffic(complete);
  if (configuration.ADOBE_APP_ID) complete = withAnalyticsPods(complete);
  return complete;
};
