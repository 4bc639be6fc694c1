// `node scripts/run.mjs FILE …` installs what is missing, then runs the file on the project's own Node version. This
// file and patchLibraries.mjs run on whichever version the system has.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

const isWindows = process.platform === 'win32';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** npm installs the one of these packages that fits the system. Elsewhere, the system's Node may do. */
function findNode() {
  const names = Object.keys(readJson('package.json').optionalDependencies);
  const installed = names.filter((name) => existsSync(`node_modules/${name}`));
  if (installed.length === 0) return process.features.typescript && process.execPath;
  // If another system has installed its own Node, no other binary fits either.
  const system = `-${isWindows ? 'win' : process.platform}-${process.arch}`;
  const name = installed.find((name) => name.endsWith(system));
  return name && `node_modules/${name}/bin/${isWindows ? 'node.exe' : 'node'}`;
}

/** npm's own list of what it has installed, which it writes last. */
const list = 'node_modules/.package-lock.json';

/** An interrupted installation has no list, or an incomplete one. */
function readInstalled() {
  try {
    return readJson(list).packages;
  } catch {
    return undefined;
  }
}

function isInstalled() {
  const installed = readInstalled();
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
const run = (program, parameters, { onStart, ...options } = {}) =>
  new Promise((resolve) => {
    const child = spawn(program, parameters, { stdio: 'inherit', detached: !isWindows, ...options });
    onStart?.(child.pid);
    const end = (signal) => {
      try {
        process.kill(isWindows ? child.pid : -child.pid, signal);
      } catch {
        // After Ctrl+C the program may have ended already, which is an error on Windows and macOS.
      }
    };
    signals.forEach((signal) => process.on(signal, end));
    // A signal to npm may end only the shell between npm and this process.
    const watch = setInterval(() => {
      if (process.env.npm_lifecycle_event && process.ppid !== ppid) end('SIGTERM');
    }, 200);
    child.on('exit', (status, signal) => {
      clearInterval(watch);
      signals.forEach((name) => process.off(name, end));
      // npm reports no failure if the same signal ends this process.
      if (signal) process.kill(process.pid, signal);
      else resolve(status);
    });
  });

/** Holds the process id of the npm that installs, which may outlive the command that has started it. */
const lock = 'build/installing';

function isInstalling() {
  try {
    const id = Number(readFileSync(lock, 'utf8'));
    // Some containers never remove a killed process from their list.
    return process.platform === 'linux' ? existsSync(`/proc/${id}/exe`) : process.kill(id, 0);
  } catch {
    return false;
  }
}

/** `npm start` and `npm test` may both need an installation. */
async function install() {
  if (isInstalling())
    console.log(`Waiting for another command that installs packages. If there is none, delete ${lock}.`);
  while (isInstalling() && !isInstalled()) await setTimeout(500);
  if (isInstalled()) return;

  // If several commands get here at the same moment, the last one to write its id installs.
  const id = String(process.pid);
  mkdirSync('build', { recursive: true });
  writeFileSync(lock, id);
  await setTimeout(500);
  if (readFileSync(lock, 'utf8') !== id) return install();

  console.log('Installing what the application needs. This takes a minute or two the first time.');
  // `npm install` is faster, but keeps what an interrupted installation has left incomplete.
  const previous = readInstalled() && readFileSync(list);
  const command = previous ? 'install --no-save' : 'ci';
  rmSync(list, { force: true });
  // With `exec`, the id is not that of a shell, which a closed terminal ends before npm.
  const npm = `${isWindows ? '' : 'exec '}npm ${command} --include=dev --include=optional --loglevel=error`;
  const onStart = (npmId) => writeFileSync(lock, String(npmId));
  const status = await run(npm, [], { shell: true, onStart });
  if (status !== 0) {
    // npm has put the previous packages back, unless it wrote a new list before a script failed. On Windows, an
    // interrupted npm looks the same, but leaves packages incomplete.
    if (previous && !existsSync(list) && !isWindows) writeFileSync(list, previous);
    process.exit(status);
  }
  // Another process may get the id later.
  rmSync(lock, { force: true });
}

if (!isInstalled()) await install();
// npm may be configured to ignore scripts, and a new patch needs no new installation.
await import('./patchLibraries.mjs');

// Jest, Babel and Expo choose a value unless the shell has one.
delete process.env.NODE_ENV;

const node = findNode();
if (!node) {
  console.error('npm could not install Node 24. Check your network, or install Node 24 yourself.');
  process.exit(1);
}
process.exit(await run(node, ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', ...process.argv.slice(2)]));
