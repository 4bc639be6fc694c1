// `node scripts/run.mjs FILE …` installs what is missing, then runs the file on the project's own Node version. This
// file and patchLibraries.mjs run on whichever version the system has.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const { optionalDependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
const program = process.platform === 'win32' ? 'node.exe' : 'node';

/** npm installs the one of these packages that fits the system. Elsewhere, the system's Node may do. */
const findNode = () =>
  Object.keys(optionalDependencies)
    .map((name) => `node_modules/${name}/bin/${program}`)
    .find(existsSync) ?? (process.features.typescript ? process.execPath : undefined);

const stampFile = 'node_modules/.installed';
const hash = createHash('sha256');
for (const file of ['package-lock.json', 'scripts/patchLibraries.mjs']) hash.update(readFileSync(file));
const wanted = hash.digest('hex');
const isInstalled = findNode() && existsSync(stampFile) && readFileSync(stampFile, 'utf8') === wanted;

if (!isInstalled) {
  console.log('Installing what the application needs. This takes a minute or two the first time.');
  const command = 'npm ci --include=dev --include=optional --loglevel=error';
  const { status } = spawnSync(command, { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
  // npm leaves this script out if it is configured to ignore scripts.
  await import('./patchLibraries.mjs');
  writeFileSync(stampFile, wanted);
}

const node = findNode();
if (!node) {
  console.error('npm has no Node 24 for this system. Install it yourself, then try again.');
  process.exit(1);
}
const parameters = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', ...process.argv.slice(2)];
const { status, error } = spawnSync(node, parameters, { stdio: 'inherit' });
if (error) throw error;
process.exit(status ?? 1);
