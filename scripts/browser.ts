import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/** In order of preference: the headless shell needs far less CPU than a whole browser. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

const onPath = (): string | undefined =>
  names
    .flatMap((name) => (process.env.PATH ?? '').split(':').map((folder: string) => `${folder}/${name}`))
    .find((path: string) => existsSync(path));

/** The browser executable used by tests. Set `BROWSER_PATH` to override it. */
const findBrowser = (): string | undefined => process.env.BROWSER_PATH ?? onPath();

export function requireBrowser(): string {
  const found = findBrowser();
  if (found) return found;

  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    console.log('Installing a browser for the tests…');
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    const install = (name: string) =>
      spawnSync('apt-get', ['install', '-y', '--no-install-recommends', name], { stdio: 'inherit' })
        .status === 0;
    if (!install('chromium-headless-shell')) install('chromium');
  }
  const installed = findBrowser();
  if (!installed) {
    throw new Error('The browser tests need Chromium. Install it, or set BROWSER_PATH to where it is.');
  }
  return installed;
}
