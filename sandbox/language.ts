export type Language = 'en' | 'es';

/** Returns the first supported language among the locales, ignoring the region. */
export const chooseLanguage = (...locales: (string | undefined)[]): Language =>
  locales
    .map((locale) => locale?.trim().slice(0, 2).toLowerCase())
    .find((locale) => locale === 'en' || locale === 'es') ?? 'en';
