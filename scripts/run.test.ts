import { spawn, spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

// Windows can't run the shell scripts that replace npm here.
const it = process.platform === 'win32' ? test.skip : test;

let folder: string;

const write = (file: string, content: object) => writeFileSync(join(folder, file), JSON.stringify(content));

/** A project that needs version 1.9.4 of a package. */
function createProject({ source, installed }: { source: string; installed?: string }) {
  const project = { name: 'project', version: '1.0.0', dependencies: { leaflet: source } };
  const resolved = source.startsWith('file:') ? source : undefined;
  const listOf = (version: string) => ({
    lockfileVersion: 3,
    packages: { '': project, 'node_modules/leaflet': { version, resolved } },
  });
  for (const part of ['.npmrc', 'scripts']) cpSync(part, join(folder, part), { recursive: true });
  write('package.json', { ...project, optionalDependencies: {} });
  write('package-lock.json', listOf('1.9.4'));
  if (!installed) return;
  mkdirSync(join(folder, 'node_modules/leaflet'), { recursive: true });
  write('node_modules/leaflet/package.json', { name: 'leaflet', version: installed });
  write('node_modules/.package-lock.json', listOf(installed));
}

/** Resolves to the error output. `npm` is a shell script that replaces npm. */
async function start(npm?: string): Promise<string> {
  const bin = join(folder, 'bin');
  rmSync(bin, { recursive: true, force: true });
  mkdirSync(bin);
  if (npm) writeFileSync(join(bin, 'npm'), `#!/bin/sh\n${npm}`, { mode: 0o755 });
  const child = spawn(process.execPath, ['scripts/run.mjs', 'anything.ts'], {
    cwd: folder,
    env: {
      ...process.env,
      PATH: `${bin}:${process.env.PATH}`,
      npm_config_offline: 'true',
      npm_config_cache: join(folder, 'cache'),
    },
  });
  let errors = '';
  child.stderr.on('data', (chunk: Buffer) => (errors += chunk.toString()));
  await new Promise((resolve) => child.on('close', resolve));
  return errors;
}

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'run-'));
});

afterEach(() => {
  rmSync(folder, { recursive: true });
});

it('keeps the installed packages when a changed lock file needs a network that is not there', async () => {
  createProject({ source: '1.9.4', installed: '1.9.3' });
  expect(await start()).toContain('ENOTCACHED');
  expect(await start()).toContain('ENOTCACHED');
  expect(readdirSync(join(folder, 'node_modules/leaflet'))).toEqual(['package.json']);
});

it('installs nothing again when only a script failed after the installation', async () => {
  createProject({ source: '1.9.4', installed: '1.9.3' });
  await start('cp package-lock.json node_modules/.package-lock.json; exit 1');
  await start('touch installed');
  expect(readdirSync(folder)).not.toContain('installed');
});

it.each([
  ['a first installation', undefined],
  ['an update', '1.9.3'],
])('replaces the packages that were incomplete when %s was killed', async (_, installed) => {
  createProject({ source: 'file:leaflet.tgz', installed });
  cpSync('node_modules/leaflet', join(folder, 'package'), { recursive: true });
  spawn('tar', ['-czf', 'leaflet.tgz', 'package'], { cwd: folder });
  await start(`
    mkdir -p node_modules/leaflet
    cp package/package.json node_modules/leaflet
    kill -KILL $$`);
  await start();
  expect(existsSync(join(folder, 'node_modules/leaflet/dist/leaflet.js'))).toBe(true);
});

it('leaves the folder of a local dependency alone', async () => {
  createProject({ source: '1.9.4' });
  const packages = {
    library: { version: '1.0.0' },
    'node_modules/library': { resolved: 'library', link: true },
  };
  write('package.json', { dependencies: { library: 'file:library' }, optionalDependencies: {} });
  write('package-lock.json', { lockfileVersion: 3, packages });
  mkdirSync(join(folder, 'library'));
  write('library/package.json', { name: 'library', version: '1.0.0' });
  await start('kill -KILL $$');
  await start();
  expect(existsSync(join(folder, 'node_modules/library/package.json'))).toBe(true);
});

it('installs when node_modules comes from another system', async () => {
  createProject({ source: '1.9.4', installed: '1.9.4' });
  write('package.json', { optionalDependencies: { 'node-other-x64': '24.0.0' } });
  mkdirSync(join(folder, 'node_modules/node-other-x64/bin'), { recursive: true });
  write('node_modules/node-other-x64/bin/node', {});
  await start('touch installed');
  expect(readdirSync(folder)).toContain('installed');
});

it.each([
  ['starts at the same moment', 0, ''],
  ['starts later', 500, ''],
  ['starts after the first was killed', 500, 'kill -KILL $PPID; sleep 2;'],
])('installs only once at a time when a second command %s', async (_, delay, end) => {
  createProject({ source: '1.9.4' });
  const npm = `mkdir running || touch overlap; sleep 1; ${end} rmdir running`;
  const first = start(npm);
  await setTimeout(delay);
  await Promise.all([first, start(npm)]);
  expect(readdirSync(folder)).not.toContain('overlap');
});

it('completes an installation whose lock file a developer has deleted', async () => {
  createProject({ source: '1.9.4' });
  expect(await start('rm build/installing')).not.toContain('build/installing');
});

it("keeps the shell's NODE_ENV from the program", () => {
  const { stdout } = spawnSync(process.execPath, ['scripts/run.mjs', '--print', 'process.env.NODE_ENV'], {
    env: { ...process.env, NODE_ENV: 'production' },
    encoding: 'utf8',
  });
  expect(stdout).toBe('undefined\n');
});
