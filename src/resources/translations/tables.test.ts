import { allKeys, textsByKey, needsOf, resolveKey } from './contents';

it('holds every group whole', () => {
  const count = (language: 'en' | 'es', group: string) =>
    [...textsByKey[language].keys()].filter((key) => key.startsWith(`${group}.`)).length;
  const counts = ['global', 'globalRx', 'navigation', 'screens', 'components', 'common'].map((group) => [
    group,
    count('en', group),
    count('es', group),
  ]);
  expect(counts).toEqual([
    ['global', 1077, 987],
    ['globalRx', 109, 108],
    ['navigation', 6, 6],
    ['screens', 1573, 1573],
    ['components', 405, 405],
    ['common', 4, 4],
  ]);
});

it('tells in Spanish whatever a screen can show', () => {
  const shown = allKeys.filter((key) => !/^global(Rx)?\./.test(key));
  expect(shown.filter((key) => !textsByKey.es.has(key) || !textsByKey.en.has(key))).toEqual([]);
});

it('nests only texts that exist', () => {
  const nested = new Set(allKeys.flatMap((key) => needsOf(key).nested));
  expect([...nested].filter((key) => resolveKey(key, 'unknown').length === 0)).toEqual([]);
});

it('takes the same values in both languages', () => {
  const valuesIn = (language: 'en' | 'es', key: string) => needsOf(key, {}, [language]).values.join();
  const both = allKeys.filter((key) => textsByKey.en.has(key) && textsByKey.es.has(key));
  // Spanish names the region more often in the first of these, and not at all in the second.
  expect(both.filter((key) => valuesIn('en', key) !== valuesIn('es', key))).toEqual([
    'screens.priorAuthTerms.certainServices',
    'components.glossary.notPaid.definition',
  ]);
});
