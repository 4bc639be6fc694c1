import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withPodfile,
  withXcodeProject,
  type ConfigPlugin,
  type Mod,
} from 'expo/config-plugins';

import type { BuildConfiguration } from './build.ts';

function replaceOnce(text: string, found: string, replacement: string): string {
  if (!text.includes(found)) throw new Error(`The generated project no longer holds ${found}`);
  return text.replace(found, replacement);
}

/** Sets the name of the registered root component to launch; the templates default to "main". */
export const withComponentName: ConfigPlugin<string> = (config, name) =>
  withAppDelegate(
    withMainActivity(config, (activity) => {
      const line = 'getMainComponentName(): String = ';
      activity.modResults.contents = replaceOnce(
        activity.modResults.contents,
        `${line}"main"`,
        `${line}"${name}"`,
      );
      return activity;
    }),
    (appDelegate) => {
      const line = 'var reactNativeFactory: RCTReactNativeFactory?\n';
      appDelegate.modResults.contents = replaceOnce(
        appDelegate.modResults.contents,
        line,
        `${line}  var reactNativeFactoryModuleName: String { "${name}" }\n`,
      );
      return appDelegate;
    },
  );

/**
 * Turns off the HTTP cache that requests and downloads share on iOS: the next member's document may have the same URL. On
 * Android, requests opt out with a header, and downloads have no cache.
 */
export const withoutUrlCache: ConfigPlugin = (config) =>
  withAppDelegate(config, (appDelegate) => {
    const line = 'let delegate = ReactNativeDelegate()\n';
    appDelegate.modResults.contents = replaceOnce(
      appDelegate.modResults.contents,
      line,
      `URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n    ${line}`,
    );
    return appDelegate;
  });

export const configurationFile = 'configuration.json';

/** Saves the settings in `android/` and `ios/`, where app.config.ts and react-native.config.js read them in a build. */
export const withConfigurationFile: ConfigPlugin<BuildConfiguration> = (config, configuration) => {
  const save: Mod<unknown> = (project) => {
    const file = join(project.modRequest.platformProjectRoot, configurationFile);
    writeFileSync(file, JSON.stringify(configuration));
    return project;
  };
  return withDangerousMod(withDangerousMod(config, ['android', save]), ['ios', save]);
};

/** Ships the fonts' license with them, as an asset on Android and as a resource on iOS. */
export const withFontLicense: ConfigPlugin<string> = (config, license) => {
  const name = 'open-sans-license.txt';
  return withXcodeProject(
    withDangerousMod(config, [
      'android',
      (android) => {
        const assets = join(android.modRequest.platformProjectRoot, 'app/src/main/assets');
        mkdirSync(assets, { recursive: true });
        copyFileSync(license, join(assets, name));
        return android;
      },
    ]),
    (ios) => {
      const [project, groupName] = [ios.modResults, 'Resources'];
      copyFileSync(license, join(ios.modRequest.platformProjectRoot, name));
      IOSConfig.XcodeUtils.ensureGroupRecursively(project, groupName);
      IOSConfig.XcodeUtils.addResourceFileToGroup({ filepath: name, groupName, project, isBuildFile: true });
      return ios;
    },
  );
};

/** Lets an Android release reach an http URL, such as the local sandbox. Debug builds can do so anyway, as can iOS. */
export const withCleartextTraffic: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults).$['android:usesCleartextTraffic'] =
      'true';
    return manifest;
  });

/** On Android, `canOpenURL` only works for schemes declared in the manifest. */
export const withOpenableSchemes: ConfigPlugin<readonly string[]> = (config, schemes) =>
  withAndroidManifest(config, (manifest) => {
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.modResults.manifest.queries.push({ intent: intents });
    return manifest;
  });

/**
 * Has Xcode's release build write a source map, as Gradle's does by default. Without one, Hermes keeps its debug
 * info in the bytecode, which makes it a fifth larger.
 */
export const withReleaseSourceMap: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty('SOURCEMAP_FILE', '"$(SRCROOT)/main.jsbundle.map"', 'Release');
    return project;
  });

/**
 * The vendor's pods don't build as static libraries unless Xcode skips this verification
 * (https://github.com/adobe/aepsdk-react-native/issues/263).
 */
export const withAnalyticsPods: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const line = 'post_install do |installer|\n';
    podfile.modResults.contents = replaceOnce(
      podfile.modResults.contents,
      line,
      `${line}    installer.pods_project.targets.each do |target|
      next unless target.name.start_with?('AEP')
      target.build_configurations.each do |configuration|
        configuration.build_settings['OTHER_SWIFT_FLAGS'] = '$(inherited) -no-verify-emitted-module-interface'
      end
    end
`,
    );
    return podfile;
  });
