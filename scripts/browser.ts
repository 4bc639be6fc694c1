import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = (): string | undefined =>
  (process.env.PATH ?? '')
    .split(':')
    .flatMap((folder: string) => names.map((name) => `${folder}/${name}`))
    .find((path: string) => existsSync(path));

/** The browser executable used by tests. Set `BROWSER_PATH` to override it. */
export const findBrowser = (): string | undefined => process.env.BROWSER_PATH ?? onPath();

export function requireBrowser(): string {
  const found = findBrowser();
  if (found) return found;

  const canInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (canInstall) {
    console.log('Installing a browser for the tests…');
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], { stdio: 'inherit' });
  }
  const installed = findBrowser();
  if (!installed) {
    throw new Error('The browser tests need Chromium. Install it, or set BROWSER_PATH to where it is.');
  }
  return installed;
}
