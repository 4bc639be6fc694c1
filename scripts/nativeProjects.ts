import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { cp, mkdir, readFile, rm, symlink } from 'node:fs/promises';
import { join, resolve } from 'node:path';

/** Prebuilds the Android and iOS projects in a copy of the project, and checks the result. */
const target = resolve(process.argv[2] ?? 'build/native');
const parts = ['package.json', 'app.config.ts', 'config', 'src/assets', 'plugins'].filter((part) =>
  existsSync(part),
);

await rm(target, { recursive: true, force: true });
await mkdir(target, { recursive: true });
for (const part of parts) await cp(part, join(target, part), { recursive: true });
await symlink(resolve('node_modules'), join(target, 'node_modules'));

const { status } = spawnSync('expo', ['prebuild', '--no-install'], {
  cwd: target,
  env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' },
  stdio: 'inherit',
});
if (status !== 0) process.exit(1);

const manifest = await readFile(join(target, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
const plist = await readFile(join(target, 'ios/Quillon/Info.plist'), 'utf8');
const scheme = /velorin[a-z]{2}oskel/;
if (!scheme.test(manifest) || !scheme.test(plist)) {
  console.error('The native projects are missing the URL scheme of the sign-in redirect.');
  process.exit(1);
}

const xcodeProject = await readFile(join(target, 'ios/Quillon.xcodeproj/project.pbxproj'), 'utf8');
if (!xcodeProject.includes('SOURCEMAP_FILE')) {
  console.error('The iOS release build would ship its debug info, because it writes no source map.');
  process.exit(1);
}
