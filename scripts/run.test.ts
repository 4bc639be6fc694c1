import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const list = 'node_modules/.package-lock.json';
let folder: string;

const write = (file: string, content: object) => writeFileSync(join(folder, file), JSON.stringify(content));

/** A project that needs one package, of which only `package.json` is there. */
function createProject({ specifier, resolved }: { specifier: string; resolved?: string }) {
  const project = { name: 'project', version: '1.0.0', dependencies: { leaflet: specifier } };
  const listOf = (version: string) => ({
    lockfileVersion: 3,
    packages: { '': project, 'node_modules/leaflet': { version, resolved } },
  });
  mkdirSync(join(folder, 'node_modules/leaflet'), { recursive: true });
  for (const part of ['.npmrc', 'scripts']) cpSync(part, join(folder, part), { recursive: true });
  write('package.json', { ...project, optionalDependencies: {} });
  write('package-lock.json', listOf('1.9.4'));
  return listOf;
}

const start = () =>
  spawnSync(process.execPath, ['scripts/run.mjs', 'anything.ts'], {
    cwd: folder,
    env: { ...process.env, npm_config_offline: 'true', npm_config_cache: join(folder, 'cache') },
    encoding: 'utf8',
  });

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'run-'));
});

afterEach(() => {
  rmSync(folder, { recursive: true });
});

it('keeps the installed packages when a changed lock file needs a network that is not there', () => {
  const listOf = createProject({ specifier: '1.9.4' });
  write(list, listOf('1.9.3'));
  write('node_modules/leaflet/package.json', { name: 'leaflet', version: '1.9.3' });

  // The second attempt has to find them installed, too.
  for (const attempt of [1, 2]) {
    const { status, stderr } = start();
    expect({ attempt, status, stderr }).toEqual({
      attempt,
      status: 1,
      stderr: expect.stringContaining('ENOTCACHED'),
    });
    expect(readdirSync(join(folder, 'node_modules/leaflet'))).toEqual(['package.json']);
  }
});

it('replaces the packages that an interrupted installation left incomplete', () => {
  createProject({ specifier: 'file:leaflet.tgz', resolved: 'file:leaflet.tgz' });
  write('node_modules/leaflet/package.json', { name: 'leaflet', version: '1.9.4' });
  spawnSync('tar', ['-czf', join(folder, 'leaflet.tgz'), '-C', 'node_modules', 'leaflet']);

  start();
  expect(existsSync(join(folder, 'node_modules/leaflet/dist/leaflet.js'))).toBe(true);
  expect(existsSync(join(folder, list))).toBe(true);
});
