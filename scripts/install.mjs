// Runs on whatever Node the machine has, before anything is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const mark = 'node_modules/.installed';
const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
const isInstalled = existsSync(mark) && readFileSync(mark, 'utf8') === wanted;

const run = (command, ...rest) => {
  const { status } = spawnSync(command, rest, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) process.exit(status ?? 1);
};

if (!isInstalled) {
  console.log('Installing what the application needs. This takes a minute or two the first time.');
  run('npm', 'ci', '--loglevel=error');
  writeFileSync(mark, wanted);
}

// npm puts the project's own Node first on the path, which it couldn't do before it was there.
const [script, ...rest] = process.argv.slice(2);
if (script) run('npm', 'run', '--silent', script, '--', ...rest);
