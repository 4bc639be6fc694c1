import { execFileSync } from 'node:child_process';
import { globSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

/** The only header of React Native that its prebuilt pods still offer under its bare name. */
const offeredByName = 'RCTFabricComponentsPlugins.h';

/**
 * The headers that a source file imports by their bare name (`"RCTBridge.h"`), without a condition that
 * tests whether they exist.
 */
export function headersImportedByName(source: string): string[] {
  const headers: string[] = [];
  const isTested: boolean[] = [];
  for (const [, directive, rest] of source.matchAll(/^[ \t]*#[ \t]*(if|endif|import|include)(.*)/gm)) {
    if (directive === 'if') isTested.push(rest.includes('__has_include'));
    else if (directive === 'endif') isTested.pop();
    else if (!isTested.includes(true)) headers.push(...(rest.match(/(?<=")[^"/]+(?=")/) ?? []));
  }
  return headers;
}

/** The linked libraries' sources that Xcode can't compile, because prebuilt React Native has only `<React/…>` headers. */
export function unresolvableImports(): string[] {
  const reactHeaders = new Set(
    globSync('node_modules/react-native/React/**/*.h').map((file) => basename(file)),
  );
  reactHeaders.delete(offeredByName);

  const autolinking = ['react-native-config', '--json', '--platform', 'ios'];
  const command = ["require('expo/bin/autolinking')", 'expo-modules-autolinking', ...autolinking];
  const output = execFileSync(process.execPath, ['--no-warnings', '--eval', ...command], {
    encoding: 'utf8',
  });
  const { dependencies } = JSON.parse(output) as {
    dependencies: Record<string, { platforms: { ios?: { podspecPath: string } } }>;
  };

  return Object.values(dependencies).flatMap(({ platforms }) => {
    if (!platforms.ios) return [];
    const files = globSync(join(dirname(platforms.ios.podspecPath), '**/*.{h,m,mm}'));
    const ownHeaders = new Set(files.map((file) => basename(file)));
    return files.flatMap((file) =>
      headersImportedByName(readFileSync(file, 'utf8'))
        .filter((header) => reactHeaders.has(header) && !ownHeaders.has(header))
        .map((header) => `${file} imports "${header}"`),
    );
  });
}
