import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

it('keeps the installed packages when a changed lock file needs a network that is not there', () => {
  const folder = mkdtempSync(join(tmpdir(), 'run-'));
  const write = (file: string, content: object) => writeFileSync(join(folder, file), JSON.stringify(content));
  const project = { name: 'project', version: '1.0.0', dependencies: { leaflet: '1.9.4' } };
  const listOf = (version: string) => ({
    lockfileVersion: 3,
    packages: { '': project, 'node_modules/leaflet': { version } },
  });
  mkdirSync(join(folder, 'node_modules/leaflet'), { recursive: true });
  for (const part of ['.npmrc', 'scripts']) cpSync(part, join(folder, part), { recursive: true });
  write('package.json', { ...project, optionalDependencies: {} });
  write('package-lock.json', listOf('1.9.4'));
  write('node_modules/.package-lock.json', listOf('1.9.3'));
  write('node_modules/leaflet/package.json', { name: 'leaflet', version: '1.9.3' });

  const { status, stderr } = spawnSync(process.execPath, ['scripts/run.mjs', 'anything.ts'], {
    cwd: folder,
    env: { ...process.env, npm_config_offline: 'true', npm_config_cache: join(folder, 'cache') },
    encoding: 'utf8',
  });
  expect(stderr).toContain('ENOTCACHED');
  expect(status).toBe(1);
  expect(readdirSync(join(folder, 'node_modules/leaflet'))).toEqual(['package.json']);
  rmSync(folder, { recursive: true });
});
