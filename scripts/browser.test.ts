import { usualBrowserPaths } from './browser';

it.each([
  [
    'win32',
    { ProgramFiles: 'C:\\Program Files', LOCALAPPDATA: 'C:\\Users\\Ana Ruiz\\AppData\\Local' },
    'C:\\Users\\Ana Ruiz\\AppData\\Local\\Google\\Chrome\\Application\\chrome.exe',
  ],
  ['win32', { 'ProgramFiles(x86)': 'C:\\x86' }, 'C:\\x86\\Microsoft\\Edge\\Application\\msedge.exe'],
  ['darwin', {}, '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'],
  ['darwin', { HOME: '/Users/ana' }, '/Users/ana/Applications/Chromium.app/Contents/MacOS/Chromium'],
  ['linux', { PATH: '/usr/bin:/snap/bin' }, '/snap/bin/chromium'],
] as const)('looks for a browser on %s where it is usually installed (%#)', (platform, environment, path) => {
  expect(usualBrowserPaths(platform, environment)).toContain(path);
});
