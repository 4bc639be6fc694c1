import { globalTexts } from './global.ts';
import { globalRxTexts } from './globalRx.ts';
import { memberTexts } from './member.ts';
import { navigationTexts } from './navigation.ts';
import { textsIn, type TextTree } from './texts.ts';

/** All translations. For tools and tests. */
export const allTexts = {
  ...memberTexts,
  global: globalTexts,
  globalRx: globalRxTexts,
  navigation: navigationTexts,
} satisfies TextTree;

export const englishTranslations = { translation: textsIn('en', allTexts) };
export const spanishTranslations = { translation: textsIn('es', allTexts) };
