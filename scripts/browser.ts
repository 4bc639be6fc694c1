import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

import { tools } from './tools.ts';

/** In order of preference: the headless shell needs far less CPU than a whole browser. */
const linuxCommands = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];
const macApplications = ['Google Chrome', 'Chromium', 'Microsoft Edge'];
const windowsPrograms = [
  'Google\\Chrome\\Application\\chrome.exe',
  'Chromium\\Application\\chrome.exe',
  'Microsoft\\Edge\\Application\\msedge.exe',
];

/** Where Chrome, Chromium and Edge install themselves. */
export function usualBrowserPaths(
  platform: NodeJS.Platform,
  environment: Record<string, string | undefined>,
): string[] {
  const { PATH = '', HOME = '', ProgramFiles, LOCALAPPDATA } = environment;
  if (platform === 'win32') {
    const folders = [ProgramFiles, environment['ProgramFiles(x86)'], LOCALAPPDATA].filter(Boolean);
    return windowsPrograms.flatMap((program) => folders.map((folder) => `${folder}\\${program}`));
  }
  if (platform === 'darwin') {
    return macApplications.flatMap((name) =>
      ['', HOME].map((folder) => `${folder}/Applications/${name}.app/Contents/MacOS/${name}`),
    );
  }
  return linuxCommands.flatMap((name) => PATH.split(':').map((folder) => `${folder}/${name}`));
}

/** The browser that tests run in; undefined for Playwright's own. Set `BROWSER_PATH` to override it. */
export const findBrowser = (): string | undefined =>
  process.env.BROWSER_PATH ?? usualBrowserPaths(process.platform, process.env).find(existsSync);

/** Installs a browser for the tests, unless there is one. */
export function installBrowser(): void {
  if (findBrowser()) return;

  const run = (program: string, ...parameters: string[]) =>
    spawnSync(program, parameters, { stdio: 'inherit' }).status === 0;

  // Debian's package brings the libraries that a browser needs, and works where only package registries are reached.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing a browser for the tests…');
    run('apt-get', 'update', '--quiet=2');
    const install = (name: string) => run('apt-get', 'install', '-y', '--no-install-recommends', name);
    if ((install('chromium-headless-shell') || install('chromium')) && findBrowser()) return;
  }
  // Returns at once if Playwright's own browser is installed already.
  if (!run(process.execPath, tools.playwright, 'install', '--only-shell', 'chromium')) {
    throw new Error(
      'The browser tests need Chrome, Edge or Chromium. Install one, or set BROWSER_PATH to its program.',
    );
  }
}
