import { spawn } from 'node:child_process';

import { buildConfiguration } from '../config/build.ts';
import { serveSandbox } from '../sandbox/start.ts';

import { tools } from './tools.ts';

/** Starts the sandbox and the development bundler (Fast Refresh on web, devices and emulators). */
const { url } = await serveSandbox();
console.log(`Sandbox: ${url} (control it at ${url}/control)`);

/** These only work in a native build that was made with them. */
const nativeKeys = ['ADOBE_APP_ID', 'MAP_ANDROID_API_KEY'];
const configuration = Object.entries(buildConfiguration({ API_BASE_URL: url, ...process.env })).filter(
  ([key]) => !nativeKeys.includes(key),
);

const bundler = spawn(process.execPath, [tools.expo, 'start', ...process.argv.slice(2)], {
  env: { ...process.env, EXPO_PUBLIC_CONFIGURATION: JSON.stringify(Object.fromEntries(configuration)) },
  stdio: 'inherit',
});
bundler.on('exit', (status) => process.exit(status ?? 0));
