// Runs on the system's Node version, before any dependencies are installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const stampFile = 'node_modules/.installed';
const hash = createHash('sha256');
for (const file of ['package-lock.json', 'scripts/patchLibraries.mjs']) hash.update(readFileSync(file));
const wanted = hash.digest('hex');
const isInstalled = existsSync(stampFile) && readFileSync(stampFile, 'utf8') === wanted;

const run = (command, ...rest) => {
  const { status } = spawnSync(command, rest, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) process.exit(status ?? 1);
};

if (!isInstalled) {
  console.log('Installing what the application needs. This takes a minute or two the first time.');
  run('npm', 'ci', '--loglevel=error');
  writeFileSync(stampFile, wanted);
}

// Run through npm, which puts the project's own Node version, now installed, first on the PATH.
const [script, ...rest] = process.argv.slice(2);
if (script) run('npm', 'run', '--silent', script, '--', ...rest);
