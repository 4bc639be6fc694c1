import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { allKeys, textsByKey, requirementsOf, resolveKey } from './contents';
import { allTexts } from './tables';
import type { TextTree } from './texts';

/** The top-level entries of every text tree exported by the files in a directory. */
const entriesIn = (directory: string) =>
  readdirSync(join(__dirname, directory))
    .filter((file) => /^\w+\.ts$/.test(file))
    .flatMap((file) =>
      Object.entries(jest.requireActual<Record<string, TextTree>>(`./${directory}/${file}`))
        .filter(([exportName]) => /Texts(InUse)?$/.test(exportName))
        .flatMap(([, tree]) => Object.entries(tree).map(([key, node]) => ({ file, key, node }))),
    );

// These groups are merged with object spreads, so a forgotten file or a duplicate key silently drops texts.
it.each(['global', 'screens', 'components'] as const)('merges every file in %s without loss', (group) => {
  const merged: TextTree = allTexts[group];
  const entries = entriesIn(group);
  const lost = entries.filter(({ key, node }) => merged[key] !== node);
  expect(lost.map(({ file, key }) => `${file}: ${key}`)).toEqual([]);
  expect(entries.map(({ key }) => key).sort()).toEqual(Object.keys(merged).sort());
});

it('has English and Spanish for every key outside the global groups', () => {
  const shown = allKeys.filter((key) => !/^global(Rx)?\./.test(key));
  expect(shown.filter((key) => !textsByKey.es.has(key) || !textsByKey.en.has(key))).toEqual([]);
});

it('only nests keys that exist', () => {
  const nested = new Set(allKeys.flatMap((key) => requirementsOf(key).nested));
  expect([...nested].filter((key) => resolveKey(key, 'unknown').length === 0)).toEqual([]);
});

it('uses the same interpolation values in both languages', () => {
  const valuesIn = (language: 'en' | 'es', key: string) => requirementsOf(key, {}, [language]).values.join();
  const both = allKeys.filter((key) => textsByKey.en.has(key) && textsByKey.es.has(key));
  // Spanish names the region more often in the first of these, and not at all in the second.
  expect(both.filter((key) => valuesIn('en', key) !== valuesIn('es', key))).toEqual([
    'screens.priorAuthTerms.certainServices',
    'components.glossary.notPaid.definition',
  ]);
});

it('has one Spanish term for a referral', () => {
  const others = [...textsByKey.es].filter(([, text]) => /\breferencias\b/i.test(String(text)));
  expect(others.map(([key]) => key)).toEqual([]);
});
