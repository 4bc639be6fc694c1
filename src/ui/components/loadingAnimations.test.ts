import { readState } from '@core/store/storeRef';
import { searchAnimations } from '@resources/animations/searchAnimations';

import { ANIMATION_TYPE, type AnimationType, getCorrectAnimation } from './loadingAnimations';

jest.mock('@core/store/storeRef');

const setAppLanguage = (appLanguage: string) =>
  jest.mocked(readState).mockReturnValue({ base: { appLanguage } } as never);

it.each([
  [ANIMATION_TYPE.PHARMACY, false, 'en', searchAnimations.pharmacy.en.light],
  [ANIMATION_TYPE.PHARMACY, true, 'es', searchAnimations.pharmacy.es.dark],
  [ANIMATION_TYPE.PCP, true, 'fr', searchAnimations.pcp.en.dark],
  [ANIMATION_TYPE.PCP, false, 'es', searchAnimations.pcp.es.light],
  [ANIMATION_TYPE.DRUG, true, 'en', searchAnimations.drug.en.dark],
  ['dentist' as AnimationType, false, 'en', searchAnimations.drug.en.light],
])('returns the animation for %s (dark: %s) in %s', (type, isDark, language, animation) => {
  setAppLanguage(language);
  expect(getCorrectAnimation(type, isDark)).toBe(animation);
});

it('picks up a language change on the next call', () => {
  setAppLanguage('en');
  expect(getCorrectAnimation('drug', false).caption).toBe('Finding Medications');
  setAppLanguage('es');
  expect(getCorrectAnimation('drug', false).caption).toBe('Buscando medicamentos');
});

it('loads the matching animation file for each table entry', async () => {
  const loaded = await Promise.all(
    Object.values(searchAnimations).flatMap((languages) =>
      Object.values(languages).flatMap(({ light, dark }) =>
        [light, dark].map(async ({ caption, load }) => ({ caption, text: JSON.stringify(await load()) })),
      ),
    ),
  );
  expect(new Set(loaded.map(({ text }) => text)).size).toBe(12);
  for (const { caption, text } of loaded) expect(text).toContain(`"t":"${caption}"`);
});

it('gives each load its own outlines of every character in the caption', async () => {
  const { caption, load } = searchAnimations.drug.es.dark;
  const loadGlyphs = async () => ((await load()) as unknown as { chars: { ch: string }[] }).chars;
  const [first, second] = [await loadGlyphs(), await loadGlyphs()];
  expect(new Set(first.map(({ ch }) => ch))).toEqual(new Set(caption));
  expect(second[0]).not.toBe(first[0]);
});
