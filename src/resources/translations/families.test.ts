/*
 * Checks the text files in the `screens` and `components` folders as they are on disk, so a new
 * file is covered without being listed here. The trees are loaded once, then tested for clashing
 * group names and, per language, for nested references that lead nowhere.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { type Language, textsIn, type TextTree, type TranslationTable } from './texts';

/**
 * Test files are skipped because loading one would run its test declarations here.
 */
const readFamilies = (folder: string): TextTree[] =>
  readdirSync(join(__dirname, folder))
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => Object.values(jest.requireActual<Record<string, TextTree>>(`./${folder}/${file}`)));

/**
 * Unlike a map, the pairs may repeat a key: each line of a list gets its own pair, so every line
 * is searched for references.
 */
const flatten = (table: TranslationTable, path: string): [string, string][] =>
  Object.entries(table).flatMap(([name, node]): [string, string][] => {
    const key = `${path}.${name}`;
    if (typeof node === 'string') return [[key, node]];
    if (Array.isArray(node)) return node.map((text) => [key, text]);
    return flatten(node as TranslationTable, key);
  });

const families = { screens: readFamilies('screens'), components: readFamilies('components') };

const textsOf = (language: Language) =>
  Object.entries(families).flatMap(([group, trees]) =>
    trees.flatMap((tree) => flatten(textsIn(language, tree), group)),
  );

// Only top-level names within one folder are compared; `screens` and `components` may share a
// name.
it('gives each group of texts to one family only', () => {
  for (const trees of Object.values(families)) {
    const groups = trees.flatMap((tree) => Object.keys(tree));
    expect(groups.filter((group, index) => groups.indexOf(group) !== index)).toEqual([]);
  }
});

it.each<Language>(['en', 'es'])('nests only texts that exist (%s)', (language) => {
  const texts = textsOf(language);
  const keys = new Set(texts.map(([key]) => key));
  // A text with variants may be named without one: the context of the call chooses it.
  const exists = (key: string) => keys.has(key) || [...keys].some((known) => known.startsWith(`${key}_`));
  const nested = texts.flatMap(([key, text]) =>
    [...text.matchAll(/\$t\(([^,)]+)/g)].map(([, inner]) => ({ key, inner: inner.trim() })),
  );
  // References outside these two prefixes are ignored, since their texts aren't loaded here.
  expect(nested.filter(({ inner }) => /^(screens|components)\./.test(inner) && !exists(inner))).toEqual([]);
});
