// `node scripts/run.mjs FILE …` installs what is missing, then runs the file on the project's own Node version. This
// file and patchLibraries.mjs run on whichever version the system has.
import { spawn } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  readFileSync,
  renameSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { rm } from 'node:fs/promises';
import { setTimeout } from 'node:timers/promises';

const isWindows = process.platform === 'win32';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** npm installs the one of these packages that fits the system. Elsewhere, the system's Node may do. */
const findNode = () =>
  Object.keys(readJson('package.json').optionalDependencies)
    .map((name) => `node_modules/${name}/bin/${isWindows ? 'node.exe' : 'node'}`)
    .find(existsSync) ?? (process.features.typescript ? process.execPath : undefined);

/** npm's own list of what it has installed, which it writes last. */
const list = 'node_modules/.package-lock.json';

/** An interrupted installation may have left the file incomplete. */
function readInstalled(file) {
  try {
    return readJson(file);
  } catch {
    return {};
  }
}

function isInstalled() {
  const installed = readInstalled(list).packages;
  if (!installed || !findNode()) return false;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, { version, optional }]) =>
      path === '' || (installed[path] ? installed[path].version === version : optional),
  );
}

const signals = ['SIGHUP', 'SIGINT', 'SIGTERM'];
const { ppid } = process;

/**
 * Resolves to the exit status. The program gets a process group of its own, so that a signal to this process ends
 * everything that the program has started, too.
 */
const run = (program, parameters, options) =>
  new Promise((resolve, reject) => {
    const child = spawn(program, parameters, { stdio: 'inherit', detached: !isWindows, ...options });
    const end = (signal) => process.kill(isWindows ? child.pid : -child.pid, signal);
    signals.forEach((signal) => process.on(signal, end));
    // A signal to npm may end only the shell between npm and this process.
    const watch = setInterval(() => {
      if (process.env.npm_lifecycle_event && process.ppid !== ppid) end('SIGTERM');
    }, 200);
    child.on('error', reject);
    child.on('exit', (status, signal) => {
      clearInterval(watch);
      signals.forEach((name) => process.off(name, end));
      // npm reports no failure if the same signal ends this process.
      if (signal) process.kill(process.pid, signal);
      else resolve(status);
    });
  });

/**
 * The list of the last complete installation, until npm has completed the next one. `npm start` and `npm test` may both
 * need an installation: the one that installs keeps the file's time recent, and the other waits.
 */
const previousList = `${list}.previous`;
const isInstalling = () => Date.now() - statSync(previousList, { throwIfNoEntry: false })?.mtimeMs < 3000;

async function install() {
  mkdirSync('node_modules', { recursive: true });
  if (existsSync(list)) renameSync(list, previousList);
  else writeFileSync(previousList, '', { flag: 'a' });
  const touch = () => utimesSync(previousList, new Date(), new Date());
  touch();
  const timer = setInterval(touch, 1000);
  console.log('Installing what the application needs. This takes a minute or two the first time.');

  // Unlike `npm ci`, `npm install` keeps the installed packages if the new ones can't be downloaded. It would also keep
  // what an interrupted installation has left incomplete, whose versions are not in the previous list.
  const previous = readInstalled(previousList).packages;
  for (const path of Object.keys(readJson('package-lock.json').packages)) {
    const version = previous?.[path]?.version;
    const isComplete = version && version === readInstalled(`${path}/package.json`).version;
    if (path !== '' && !isComplete) await rm(path, { recursive: true, force: true });
  }
  const command = 'npm install --no-save --include=dev --include=optional --loglevel=error';
  const status = await run(command, [], { shell: true });
  if (status !== 0) process.exit(status);
  clearInterval(timer);
  await rm(previousList, { force: true });
}

if (isInstalling()) console.log('Waiting until another command has installed what the application needs.');
while (!isInstalled()) {
  if (!isInstalling()) {
    await install();
    break;
  }
  await setTimeout(500);
}
// npm may be configured to ignore scripts, and a new patch needs no new installation.
await import('./patchLibraries.mjs');

const node = findNode();
if (!node) {
  console.error('npm could not install Node 24. Check your network, or install Node 24 yourself.');
  process.exit(1);
}
process.exit(await run(node, ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', ...process.argv.slice(2)]));
