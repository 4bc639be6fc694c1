import { spawnSync } from 'node:child_process';
import { cpSync, globSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { configurationKeys } from '../config/build.ts';

import { unresolvableImports } from './nativeImports.ts';
import { tools } from './tools.ts';

/** Prebuilds the Android and iOS projects in a copy of the project, and checks the result. */
const target = resolve(process.argv[2] ?? 'build/native');

rmSync(target, { recursive: true, force: true });
mkdirSync(target, { recursive: true });
for (const part of ['package.json', 'app.config.ts', 'react-native.config.js', 'config', 'src/assets']) {
  cpSync(part, join(target, part), { recursive: true });
}
symlinkSync(resolve('node_modules'), join(target, 'node_modules'), 'junction');

const problems = unresolvableImports();

function prebuild(settings: Record<string, string>): void {
  const { status } = spawnSync(process.execPath, [tools.expo, 'prebuild', '--clean', '--no-install'], {
    cwd: target,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1', ...settings },
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(1);
}

function expectIn(pattern: string, ...texts: string[]): void {
  // Expo doesn't generate the iOS project on Windows.
  if (process.platform === 'win32' && pattern.startsWith('ios/')) return;
  const files = globSync(pattern, { cwd: target });
  if (files.length === 0) problems.push(`${pattern} is missing`);
  for (const file of files) {
    const content = readFileSync(join(target, file), 'utf8');
    for (const text of texts) if (!content.includes(text)) problems.push(`${file} doesn't contain ${text}`);
  }
}

/** iOS ends an app that asks for one of these permissions without saying why. */
const usageDescriptions = [
  'NSCameraUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSLocationWhenInUseUsageDescription',
];

const androidManifest = 'android/app/src/main/AndroidManifest.xml';

prebuild({});
expectIn(
  androidManifest,
  'usesCleartextTraffic="true"',
  'SYSTEM_ALERT_WINDOW" tools:node="remove"',
  'allowBackup="false"',
  'supportsRtl="false"',
  'scheme="geo"',
);
expectIn('ios/*.xcodeproj/project.pbxproj', 'SOURCEMAP_FILE', 'open-sans-license.txt in Resources');
expectIn('{android/app/src/main/assets,ios}/open-sans-license.txt', 'SIL OPEN FONT LICENSE');
expectIn('ios/*/Info.plist', ...usageDescriptions, '<string>telprompt</string>');
// The name that src/app/index.ts registers.
expectIn('{android/app/src/main/java/**/MainActivity.kt,ios/*/AppDelegate.swift}', '"Quillon"');
expectIn('ios/*/Supporting/*.lproj/InfoPlist.strings', ...usageDescriptions);
expectIn('ios/*/AppDelegate.swift', 'URLCache.shared = ');
// A new version of the library may no longer hold what patchLibraries.mjs replaces.
expectIn(
  'node_modules/expo-web-browser/android/src/main/java/**/CustomTabsActivitiesHelper.kt',
  'FLAG_ACTIVITY_CLEAR_TASK',
);

// A release for another region must leave nothing of the first build.
const release = {
  ...Object.fromEntries(configurationKeys.map((key) => [key, `https://${key}.example`])),
  API_TRUSTED_HOSTS: '',
  CORP_STATE: 'QX',
};
prebuild(release);
expectIn('android/app/build.gradle', "applicationId 'com.velorin.qx.oskel'");
expectIn(androidManifest, '"velorinqxoskel"', 'https://MAP_ANDROID_API_KEY.example');
if (readFileSync(join(target, androidManifest), 'utf8').includes('usesCleartextTraffic')) {
  problems.push('A release for an https API allows cleartext traffic');
}
expectIn('ios/*/Info.plist', '<string>velorinqxoskel</string>');
expectIn('ios/Podfile', '-no-verify-emitted-module-interface');

/** Runs a step of Gradle's and Xcode's builds, which may not inherit the environment of `prebuild`. */
function runInCleanEnvironment(...parameters: string[]): string {
  const { stdout } = spawnSync(process.execPath, parameters, {
    cwd: target,
    env: { NODE_ENV: 'production', PATH: process.env.PATH },
    stdio: ['ignore', 'pipe', 'inherit'],
    encoding: 'utf8',
  });
  return stdout;
}

for (const platform of globSync('{android,ios}', { cwd: target })) {
  const getAppConfig = 'node_modules/expo-constants/scripts/getAppConfig.js';
  runInCleanEnvironment(getAppConfig, target, platform, platform, 'false', 'production');
  expectIn(`${platform}/app.config`, JSON.stringify(release));

  const autolinking = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
  const linked = runInCleanEnvironment('--eval', "require('expo/bin/autolinking')", ...autolinking);
  if (!linked.includes('aepcore')) problems.push(`The analytics SDK isn't linked on ${platform}`);
}

for (const problem of problems) console.error(problem);
process.exitCode = problems.length > 0 ? 1 : 0;
