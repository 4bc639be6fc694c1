import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, globSync, readFileSync, writeFileSync } from 'node:fs';
import { glob } from 'node:fs/promises';

import { configurationKeys } from '../config/build.ts';

import { tools } from './tools.ts';

const sources = [
  'src/**/*',
  'config/*',
  'public/**/*',
  'app.config.ts',
  '.env*',
  'babel.config.js',
  'metro.config.js',
  'scripts/browserBuild.ts',
  'package.json',
  'package-lock.json',
];

/** Enables tree shaking, which makes the web build about 20% smaller. */
const treeShaking = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

const bundlerEnvironment = { ...process.env, ...treeShaking, CI: '1', EXPO_NO_TELEMETRY: '1' };

async function fingerprint(): Promise<string> {
  const files: string[] = [];
  for await (const entry of glob(sources, { withFileTypes: true })) {
    if (entry.isFile()) files.push(`${entry.parentPath}/${entry.name}`);
  }
  const hash = createHash('sha256');
  for (const key of configurationKeys) hash.update(`${key}=${process.env[key] ?? ''}\n`);
  for (const file of files.sort()) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/**
 * V8 compiles a function on the main thread when it is first called, which is much of the time that a screen takes
 * to open for the first time. With this hint it compiles the whole chunk in the background while downloading it.
 */
function addCompileHints(folder: string): void {
  for (const file of globSync(`${folder}/_expo/static/js/web/*.js`)) {
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
}

/** Builds a page for web, unless the folder already contains a build of the current sources. */
async function build(folder: string, page: 'application' | 'gallery'): Promise<void> {
  const stampFile = `${folder}/.built-from`;
  const current = await fingerprint();
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === current) return;

  console.log(`Building the ${page} for the browser…`);
  const parameters = ['export', '--platform', 'web', '--output-dir', folder];
  const { status } = spawnSync(process.execPath, [tools.expo, ...parameters], {
    env: { ...bundlerEnvironment, EXPO_PUBLIC_PAGE: page },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) throw new Error('The browser build failed.');
  addCompileHints(folder);
  // The fonts' license has to ship with them.
  copyFileSync('node_modules/@fontsource/open-sans/LICENSE', `${folder}/open-sans-license.txt`);
  writeFileSync(stampFile, current);
}

export const buildForBrowser = (): Promise<void> => build('dist', 'application');

/** The output folder of the UI kit gallery, which only tests and benchmarks use. */
export const galleryFolder = 'build/gallery';
export const buildGallery = (): Promise<void> => build(galleryFolder, 'gallery');
