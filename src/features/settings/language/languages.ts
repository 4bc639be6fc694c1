import { settingsTexts } from '@resources/translations/screens/settings';

const { english, spanish } = settingsTexts.languagePreferences;

export const languages = [
  { code: 'ENGLISH', label: 'screens.languagePreferences.english', names: [english.en, english.es] },
  { code: 'SPANISH', label: 'screens.languagePreferences.spanish', names: [spanish.en, spanish.es] },
] as const;

/**
 * The code of a stored language. The record may hold a label instead, in either language. A third language is returned
 * unchanged, because each save sends both languages.
 */
export const languageCodeOf = (stored: string): string =>
  languages.find(({ code, names }) =>
    [code, ...names].some((name) => name.toLowerCase() === stored.toLowerCase()),
  )?.code ?? stored;
